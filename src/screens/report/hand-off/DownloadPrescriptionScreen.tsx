/*
 * Shows a prescription's file and, unless the route marks it as one of a past appointment, an
 * order footer beneath it. The route params are checked first; the viewer then loads the file,
 * while the footer reads the cart and the address on its own. The two halves pass nothing to each
 * other, so a cart that can't be read leaves the file on screen.
 */
import { StyleSheet, View } from 'react-native';

import { flag, record, text } from '@/core/shape';
import Button from '@/lumo/src/components/common/Button';
import Loading from '@/lumo/src/components/common/Loading';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';
import { GokwikAddressModalWrapper } from '@/shared/addresses/GokwikAddressModal';
import { DownloadPrescription } from '@/shared/appointments/DownloadPrescription';
import { useDownloadPrescriptionHook } from '@/shared/appointments/useDownloadPrescriptionHook';
import { CartFooter } from '@/shared/checkout/CartFooter';
import { useFetchAddressAndStates } from '@/stores/checkout';

import { useCartRead } from '../plan-cart/useCartRead';
import { usePlanCheckout } from '../plan-cart/usePlanCheckout';

export const routeParams = record({ fileUrl: text, isPastAppointments: flag });

/** A prescription's file, and for a current one the way to order what is in the cart. */
export function DownloadPrescriptionScreen({ route }: IScreenProps) {
  // Missing params count as an empty URL and a current prescription, so the order footer shows
  // unless the flag is set.
  const { fileUrl = '', isPastAppointments = false } = routeParams(route.params) ?? {};
  return (
    <>
      <Viewer key={fileUrl} fileUrl={fileUrl} />
      {!isPastAppointments && <OrderFooter />}
    </>
  );
}

/**
 * Keyed by its URL above, so another file mounts a new viewer that takes over no component state
 * from the old one.
 */
function Viewer({ fileUrl }: { fileUrl: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { state, actions } = useDownloadPrescriptionHook(fileUrl);
  return (
    <View style={styles.panel}>
      <Loading isLoading={state.isLoading} mayLeave />
      <DownloadPrescription
        file={state.file}
        actions={{
          onDownloadPrescriptionClicked: actions.handleOnDownloadPrescription,
          onPdfLoadComplete: actions.handleOnPdfLoadComplete,
          onErrorLoadingPdf: actions.handleOnErrorLoadingPdf,
        }}
      />
    </View>
  );
}

/**
 * Kept apart from the screen so that its hooks, which read the cart and fetch the address, run
 * only for a current prescription.
 */
function OrderFooter() {
  const styles = useThemedStyleSheet(generateStyles);
  const { stage, retry } = useCartRead();
  useFetchAddressAndStates({ fetchAddress: true });
  const { cart, proceed } = usePlanCheckout('Prescription');
  // A cart with products that is known from before stays on offer.
  if (stage === 'failed' && cart.cartTotalItemCount === 0) {
    return (
      <View style={styles.failure}>
        <Typography variant="body-base-regular">We could not load your cart.</Typography>
        <Button variant="secondary" size="md" onPress={retry}>
          Try again
        </Button>
      </View>
    );
  }
  // Whatever isn't a failure with an empty cart ends here, so the footer can show while the cart
  // is still being read.
  return (
    <>
      <CartFooter pricing={cart.pricing} isLoading={proceed.isBusy} actions={{ onPlaceOrder: proceed.onPlaceOrder }} />
      {proceed.showGokwikAddressModal && <GokwikAddressModalWrapper {...proceed.partnerSheet} />}
    </>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    panel: { flex: 1, margin: SIZE[1] },
    failure: { alignItems: 'center', gap: SIZE[1], padding: SIZE[2] },
  });
