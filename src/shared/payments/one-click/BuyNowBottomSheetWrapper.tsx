/*
 * Runs the one-click sheet from its opening to its close. The cart, its latest answer, the
 * prescription check and the preferred payment are gathered into facts for `useSheetStep`. An
 * effect acts on the step that comes back: it reports the offer, closes the sheet or goes to the
 * cart. The sheet gets the order summary just at the 'offer' step.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';

import { usePDPConfig } from '@/stores/app-utilities';
import { fetchCart, useCart, useCartStore } from '@/stores/cart';
import { followAddition, useGetPaymentOptionsOneClickStore } from '@/stores/one-click';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { PaymentUnderWay } from './PaymentUnderWay';
import { type IRouteParams, orderSummary, prescriptionCheck, routeParams, routeProduct } from './shapes';
import { BuyNowBottomSheet } from './sheet/BuyNowBottomSheet';
import { useOneClickPayment } from './useOneClickPayment';
import { usePreferredPayment } from './usePreferredPayment';
import { useSheetStep } from './useSheetStep';
import { handleCartNavigation, handlePaymentNavigation, onBuyNowBSClose } from './waysOut';

const BY_WALLET = { paymentMethod: 'Wallet', paymentType: 'Wallet', paymentSubType: 'Wallet' };

/** The route opens the sheet once, on what the cart holds already. */
function useOpeningByRoute({ showBottomSheet, product }: IRouteParams, isFocused: boolean): void {
  // Remembers the opening across renders, so that closing the sheet does not open it again while
  // the route still asks for it. The flag is cleared once `showBottomSheet` goes off.
  const hasOpened = useRef(false);
  const sku = routeProduct(product)?.sku;
  useEffect(() => {
    if (!showBottomSheet) hasOpened.current = false;
    // Without focus or a sku the one opening is not used up. The effect runs again when either
    // arrives.
    if (!showBottomSheet || !isFocused || !sku || hasOpened.current) return;
    hasOpened.current = true;
    // Nothing is added to the cart here: the promise handed over is that of a plain cart fetch.
    followAddition(sku, fetchCart());
    useGetPaymentOptionsOneClickStore.getState().setShowBuyNowBS(true);
  }, [showBottomSheet, isFocused, sku]);
}

export interface IBuyNowBottomSheetWrapperProps {
  isRx?: boolean;
  route: { readonly params?: object };
  /** The phone has told which payment apps it has, as far as it will. */
  areAppsChecked: boolean;
}

/** Joins the sheet to the cart and the pay engine, and decides every way out of it. */
export function BuyNowBottomSheetWrapper({ isRx = false, route, areAppsChecked }: IBuyNowBottomSheetWrapperProps) {
  const params = routeParams(route.params) ?? {};
  const isFocused = useIsFocused();
  // The store hook stands before `&&` so that it runs on every render. After `isFocused` it would
  // be skipped on an unfocused page, which breaks the rules of hooks.
  const isOpen = useGetPaymentOptionsOneClickStore((store) => store.showBuyNowBS) && isFocused;
  const addition = useGetPaymentOptionsOneClickStore((store) => store.addition);
  const bottomSheetData = usePDPConfig();

  // Else the next product's page would take the sheet for its own.
  useFocusEffect(useCallback(() => onBuyNowBSClose, []));
  useOpeningByRoute(params, isFocused);

  const { state: cart } = useCart({ callCheckPrescription: isOpen });
  // Undefined for an answer that lacks a needed part, such as the amount rows. A sheet that is
  // otherwise ready then leads to the cart.
  const summary = orderSummary(useCartStore((store) => store.latestAnswer));
  const checkPrescriptionData = prescriptionCheck(cart.checkPrescriptionData);
  const { prescriptionAvailable } = checkPrescriptionData ?? {};

  const { paymentToShow, preference, isAwaitingAnswers, lenders } = usePreferredPayment({
    cart,
    areAppsChecked,
    isFocused,
    isOpen,
  });
  // `payActions` is whatever else the hook returns, and goes on to the sheet among its `actions`.
  const { isPaying, isAskingToPayAgain, ...payActions } = useOneClickPayment({
    paymentToShow,
    amount: summary?.paymentSummary.totalPayableAmount,
    lenders,
    isFocused,
  });

  const step = useSheetStep(
    {
      addition,
      isCartBusy: cart.isCartUpdating || cart.isCartLoading || cart.isCartApplyDiscount,
      cart: { products: cart.cartProducts, byokProducts: cart.byokProducts },
      summary,
      isRx,
      isCheckingPrescription: cart.isLoadingCheckPrescriptionData,
      prescriptionAvailable,
      hasPayment: paymentToShow !== undefined,
      isAwaitingAnswers,
    },
    isOpen,
  );

  // An effect event sees the current values without being a dependency. Were they dependencies of
  // the effect below, a changed summary or preference would report the same view again.
  const triggerOrderSummaryEvent = useEffectEvent(() => {
    // A total of 0 leaves nothing for the preferred way to pay, so the wallet is reported instead.
    const way = summary?.paymentSummary.totalPayableAmount === 0 ? BY_WALLET : preference;
    analytics.trigger(EVENT_MAP.ORDER_SUMMARY_VIEWED, {
      amountSummary: summary?.amountSummary,
      savingSummary: summary?.savingSummary,
      isPrescriptionAvailable: prescriptionAvailable,
      preferredMethod: way?.paymentMethod,
      preferredMethodType: way?.paymentType,
      preferredMethodSubType: way?.paymentSubType,
    });
  });
  // Runs when the sheet opens or its step changes. The waiting steps, 'wait' and 'awaitPayment',
  // match no branch and leave the sheet as it is.
  useEffect(() => {
    if (!isOpen) return;
    if (step === 'offer') triggerOrderSummaryEvent();
    else if (step === 'close') onBuyNowBSClose();
    else if (step === 'openCart') handleCartNavigation();
  }, [isOpen, step]);

  return (
    <>
      {isPaying && <PaymentUnderWay />}
      <BuyNowBottomSheet
        // The engine's question would wait behind the sheet for ever.
        showOneClickCheckoutBS={isOpen && !isAskingToPayAgain}
        summary={step === 'offer' ? summary : undefined}
        paymentToShow={paymentToShow}
        bottomSheetData={bottomSheetData ?? {}}
        isRx={isRx}
        checkPrescriptionData={checkPrescriptionData}
        transformedSlots={cart.transformedSlots}
        rxCategories={cart.rxStatus.rxCategories}
        isCheckingPrescription={cart.isLoadingCheckPrescriptionData}
        checkPrescriptionAgain={cart.checkPrescriptionAgain}
        addressParams={params.addressParams}
        productDetails={params.product}
        actions={{ ...payActions, onBuyNowBSClose, handleCartNavigation, handlePaymentNavigation }}
      />
    </>
  );
}
