import CartAppShell from '@/lumo/src/components/common/CartAppShell';
import Loading from '@/lumo/src/components/common/Loading';
import type { IScreenProps } from '@/navigation/routeTable';
import { GokwikAddressModalWrapper } from '@/shared/addresses/GokwikAddressModal';
import { GenericAppointmentBottomSheet } from '@/shared/appointments/GenericAppointmentBottomSheet';
import { PageFailure } from '@/shared/checkout/PageFailure';
import { useCartStore } from '@/stores/cart';

import { ClassicCart } from '../ClassicCart/ClassicCart';
import { LoginSheets } from '../login-sheets/LoginSheets';
import { NewCart } from '../NewCart/NewCart';
import { type ICartScreen, useCartScreen } from './useCartScreen';

/** What opens over a filled cart of either layout. */
function Sheets({ cart, consultation, login, proceed }: ICartScreen) {
  return (
    <>
      <Loading isLoading={cart.isCartApplyDiscount} mayLeave />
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
  if (screen.stage === 'failed') return <PageFailure onRetry={screen.visit.retry} />;
  return (
    <>
      {cartUi === 'B' ? <NewCart {...screen} /> : <ClassicCart {...screen} />}
      {screen.cart.cartTotalItemCount > 0 && <Sheets {...screen} />}
    </>
  );
}
