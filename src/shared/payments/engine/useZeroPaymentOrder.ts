import { noop } from 'es-toolkit';

import { analytics, EVENT_MAP } from '@/utils/analytics';

import { usePayRun } from './run/payRun';
import { runPayment } from './run/runPayment';
import { toastSetback } from './run/setback';
import type { IPaymentOptions } from './types';
import { usePayer } from './usePayer';

export interface IZeroPaymentRequest {
  amount?: number;
  method?: string;
  paymentType?: string;
  paymentPartner?: string;
  analytics?: { method?: string; source?: string };
}

function reportStart({ amount, paymentType, paymentPartner, analytics: names }: IZeroPaymentRequest): void {
  analytics.trigger(EVENT_MAP.PAY_CLICKED, {
    type: 'Wallet',
    paymentProvider: names?.method,
    paymentType,
    source: names?.source || 'Cart Checkout',
  });
  analytics.trigger(EVENT_MAP.PAYMENT_STARTED, {
    PAYMENT_TYPE: paymentType,
    AMOUNT: amount,
    PAYMENT_METHOD: 'Wallet',
    PAYMENT_PARTNER: paymentPartner,
  });
}

/** Places an order of which wallet and discounts leave nothing to pay. */
export function useZeroPaymentOrder({ onSuccess = noop }: Pick<IPaymentOptions, 'onSuccess'> = {}) {
  const isPaymentLoading = usePayRun(({ attempt }) => attempt !== undefined);
  const isAskingToPayAgain = usePayRun(({ answerPayAgain }) => answerPayAgain !== undefined);
  const payer = usePayer({ onSuccess, onSetback: toastSetback });

  const onPay = (request: IZeroPaymentRequest): Promise<void> =>
    runPayment({
      kind: 'order',
      payer,
      // Without an amount the back end would take whatever the cart costs as cash on delivery.
      amount: request.amount ?? 0,
      request: { paymentMethod: request.paymentPartner },
      context: 'getPaymentInfo zeroOrderPayment',
      provider: 'none',
      onStart: () => reportStart(request),
    });

  return { state: { isPaymentLoading, isAskingToPayAgain }, actions: { onPay } };
}
