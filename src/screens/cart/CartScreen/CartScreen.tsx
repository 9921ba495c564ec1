import { ScrollView, StyleSheet } from 'react-native';

import { defaultAppConfig, useAppConfig } from '@/config/appConfig';
import CartAppShell from '@/lumo/src/components/common/CartAppShell';
import FallBackScreen from '@/lumo/src/components/common/FallBackScreen';
import Loading from '@/lumo/src/components/common/Loading';
import type { IScreenProps } from '@/navigation/routeTable';
import { GokwikAddressModalWrapper } from '@/shared/addresses/GokwikAddressModal';
import { GenericAppointmentBottomSheet } from '@/shared/appointments/GenericAppointmentBottomSheet';
import { useCartStore } from '@/stores/cart';

import { ClassicCart } from '../ClassicCart/ClassicCart';
import { LoginSheets } from '../login-sheets/LoginSheets';
import { NewCart } from '../NewCart/NewCart';
import { type ICartScreen, useCartScreen } from './useCartScreen';

function Failure({ onRetry }: { onRetry: () => void }) {
  const { title, subtitle, image, ctaLabel } = { ...defaultAppConfig.pageError, ...useAppConfig()?.pageError };
  return (
    <ScrollView contentContainerStyle={styles.failure}>
      <FallBackScreen image={image} title={title} text={subtitle} CTAlabel={ctaLabel} actions={{ onClick: onRetry }} />
    </ScrollView>
  );
}

/** What opens over a filled cart of either layout. */
function Sheets({ cart, consultation, login, proceed }: ICartScreen) {
  return (
    <>
      <Loading isLoading={cart.isCartApplyDiscount} />
      {consultation.sheet.state.isBottomSheetVisible && <GenericAppointmentBottomSheet {...consultation.sheet} />}
      <LoginSheets {...login} />
      {proceed.showGokwikAddressModal && <GokwikAddressModalWrapper {...proceed.partnerSheet} />}
    </>
  );
}

/** The basket, and the first step of the checkout. The back end chooses its layout. */
export function CartScreen(props: IScreenProps) {
  const screen = useCartScreen(props);
  const cartUi = useCartStore((store) => store.cartUi);
  if (screen.stage === 'loading') return <CartAppShell />;
  if (screen.stage === 'failed') return <Failure onRetry={screen.visit.retry} />;
  return (
    <>
      {cartUi === 'B' ? <NewCart {...screen} /> : <ClassicCart {...screen} />}
      {screen.cart.cartTotalItemCount > 0 && <Sheets {...screen} />}
    </>
  );
}

const styles = StyleSheet.create({ failure: { flexGrow: 1 } });
