import { useEffect, useEffectEvent, useState } from 'react';

import { SCREENS } from '@/core/navigation/screenNames';
import { useDownloadPrescriptionHook } from '@/shared/appointments/useDownloadPrescriptionHook';
import { useCartStore } from '@/stores/cart';
import { analytics, EVENT_MAP, type ReportedEvent } from '@/utils/analytics';

import { describeProduct, getAnalyticsData } from './planLines';
import type { IPrescription } from './prescriptionRequest';
import { useAddProductsFromAppointmentId } from './useAddProductsFromAppointmentId';
import { usePlanCart } from './usePlanCart';

export interface IRxVisit {
  /** The customer's own. None when the route names none, or it couldn't be had. */
  prescriptionData?: IPrescription;
  fromScreen: string;
  appointmentID: string;
  source: string;
  addressParams?: object;
}

/** A doctor's prescription, as a cart. */
export function useRXCart({ prescriptionData, fromScreen, appointmentID, source, addressParams }: IRxVisit) {
  const [, { addProductsFromAppointmentId }] = useAddProductsFromAppointmentId();
  const [openPrescriptionPDF, setOpenPrescriptionPDF] = useState(false);
  const download = useDownloadPrescriptionHook(prescriptionData?.prescription.pdfUrl);
  const report = (event: ReportedEvent, properties?: object) =>
    analytics.trigger(event, { appointmentID, ...properties });

  const isToBeFilled = fromScreen === SCREENS.RX_CART_INTERSTITIAL && appointmentID !== '';
  const plan = usePlanCart({
    source: 'Rx Cart',
    addressParams,
    fill: isToBeFilled ? () => addProductsFromAppointmentId(appointmentID, true) : undefined,
    onRemoved: (product) => report(EVENT_MAP.RX_PRODUCT_REMOVED, describeProduct(product)),
    onAdded: (product) => report(EVENT_MAP.RX_CART_ATC, describeProduct(product)),
    onProceed: () => report(EVENT_MAP.RX_CHECKOUT_VIEWED),
  });
  const { products, totalAmount, discountedPrice, isCartLoading, hasFailed } = plan.state;

  const reportView = useEffectEvent(() => {
    const lines = getAnalyticsData(products);
    analytics.push({ appointmentId: appointmentID });
    analytics.trigger(EVENT_MAP.RX_CART_VIEWED, {
      cart_products: lines?.productName,
      cart_product_ids: lines?.productId,
      cart_value: discountedPrice ?? totalAmount,
      Source: source,
    });
    analytics.trigger(EVENT_MAP.CART_VIEWED, { page: 'Rx Cart', cart: useCartStore.getState().cart });
  });
  // Under the skeleton the total may still be that of the cart without the prescription.
  const shownTotal = isCartLoading || hasFailed ? undefined : totalAmount;
  useEffect(() => {
    if (shownTotal) reportView();
  }, [shownTotal]);

  const actions = {
    ...plan.actions,
    onOpenPrescriptionDetailsBottomSheet: () => {
      setOpenPrescriptionPDF(true);
      report(EVENT_MAP.VIEW_PRESCRIPTION_CLICKED);
      report(EVENT_MAP.PRESCRIPTION_VIEWED);
    },
    onClosePrescription: () => setOpenPrescriptionPDF(false),
    onDownloadPrescription: () => {
      report(EVENT_MAP.PRESCRIPTION_DOWNLOAD);
      void download.actions.handleOnDownloadPrescription();
    },
    navigateToCheckoutAddress: () => {
      // Modals take turns: behind the preview the saved addresses would never come.
      setOpenPrescriptionPDF(false);
      plan.actions.navigateToCheckoutAddress();
    },
  };
  return { state: { ...plan.state, openPrescriptionPDF }, actions };
}

export type RxCartState = ReturnType<typeof useRXCart>['state'];
