import { useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  type IPaymentOptions,
  isPayingClosed,
  type PaymentResult,
  toastSetback,
  useOnSuccessOrderPlaced,
  usePaymentV2,
  useZeroPaymentOrder,
} from '@/shared/payments/engine';
import { useAddressStore } from '@/stores/addresses';
import type { IPaymentEntry } from '@/stores/one-click';

import { ONE_CLICK_SOURCE, ZERO_ORDER } from './constants';
import { isSheetOpen, onBuyNowBSClose, openPaymentPage } from './waysOut';

interface IOptions {
  paymentToShow?: IPaymentEntry;
  /** What the sheet asks for. Without it the back end would charge whatever the cart costs by then. */
  amount?: number;
  lenders: Pick<IPaymentOptions, 'credData' | 'simplBnplData' | 'lazyPayData'>;
  isFocused: boolean;
}

/** What the pay button starts, and where its outcome leads. */
export function useOneClickPayment({ paymentToShow, amount, lenders, isFocused }: IOptions) {
  const { handleOrderPlaced } = useOnSuccessOrderPlaced();
  const [isPaying, setIsPaying] = useState(false);
  // False again once the payment page has taken over, so that the same payment leads there only once.
  const isPaymentInitiatedFromBuyNow = useRef(false);

  function onSuccess({ order_id }: PaymentResult, amount: number): void {
    onBuyNowBSClose();
    handleOrderPlaced(order_id, amount);
  }
  const payment = usePaymentV2({ ...lenders, amount, onSuccess });
  const zeroOrder = useZeroPaymentOrder({ onSuccess });
  const { isPaymentError, setback, isPaymentLoading } = payment.state;
  if (isPaying && !isPaymentLoading) setIsPaying(false);

  const followError = useEffectEvent(() => {
    const isFirstNews = isPaymentInitiatedFromBuyNow.current;
    if (isFirstNews && !isFocused) return;
    isPaymentInitiatedFromBuyNow.current = false;
    payment.actions.handleSetPaymentError(false);
    if (isFirstNews) openPaymentPage({ isPaymentErrorFromBuyNow: true });
    // A payment that was still open has failed after all, and this page has no modal.
    else if (setback) toastSetback(setback);
  });
  useEffect(() => {
    if (isPaymentError) followError();
  }, [isPaymentError, isFocused]);

  /** Without an address the payment page's way in asks for one. */
  function unlessHindered(pay: () => Promise<void>): void {
    if (!isSheetOpen() || isPayingClosed('order')) return;
    if (useAddressStore.getState().selectedAddressId) void pay();
    else openPaymentPage();
  }

  async function payByProvider(): Promise<void> {
    const { method, paymentPartner, paymentType } = paymentToShow ?? {};
    isPaymentInitiatedFromBuyNow.current = true;
    onBuyNowBSClose();
    setIsPaying(true);
    await payment.actions.onPay({ method, paymentPartner, paymentType }, ONE_CLICK_SOURCE);
  }

  return {
    /** The sheet has gone, and its payment hasn't come to an end. */
    isPaying,
    isAskingToPayAgain: zeroOrder.state.isAskingToPayAgain,
    handleBuyNowOneClickPayment: () => unlessHindered(payByProvider),
    handleZeroPaymentOrder: () => unlessHindered(() => zeroOrder.actions.onPay(ZERO_ORDER)),
  };
}
