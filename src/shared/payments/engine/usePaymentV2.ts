import { NavigationRouteContext } from '@react-navigation/native';
import { pick } from 'es-toolkit';
import { use, useEffect, useRef, useState } from 'react';

import { SCREENS } from '@/core/navigation/screenNames';
import { number } from '@/core/shape';
import { useRewardsStore } from '@/stores/payments';
import { requestSMSPermission } from '@/utils/phone';

import { PAYMENT_CONSTANT } from './constants';
import { reportPaymentStart } from './payEvents';
import { useJuspay } from './providers/gateway';
import { handlerOf, type PayRequest } from './providers/handlers';
import { isRewardUsable } from './providers/juspayPayload';
import { usePayRun } from './run/payRun';
import { type IPayment, runPayment } from './run/runPayment';
import type { ISetback } from './run/setback';
import type { IPaymentHook, IPaymentOptions, OnPay, PayOptions } from './types';
import { usePayer } from './usePayer';

/** Only whole rupees count. An order without an amount costs what its cart costs; a top-up without one is none. */
function hasSomethingToPay({ amount, method, paymentType }: PayOptions): boolean {
  const rupees = Number.parseInt(String(amount), 10);
  if (paymentType === 'WALLET') return rupees > 0;
  return method === PAYMENT_CONSTANT.CASH_ON_DELIVERY || !(rupees <= 0);
}

function providerOf(request: PayRequest): IPayment['provider'] {
  if (request.method === PAYMENT_CONSTANT.CASH_ON_DELIVERY) return 'none';
  const handler = handlerOf(request.method);
  if (!handler) return 'unknown';
  return {
    context: handler.context,
    isAskedByBackEnd: handler.isAskedByBackEnd?.(request) ?? false,
    open: (order, isStillWanted) => handler.open(request, order, isStillWanted),
  };
}

/** Names its fields one by one: the back end never learns of a card. */
const orderRequestOf = ({ method, paymentPartner, paymentInfo, partialCod = false, credData, reward }: PayRequest) => ({
  paymentMethod: paymentPartner,
  method,
  paymentInfo,
  partialCod,
  credAppPresent: credData?.isCredPresent,
  rewardId: isRewardUsable(method, reward) ? reward.selectedReward?.rewardId : undefined,
});

/** Lets a screen pay an order or a top-up. The engine outlives the screen; the hook only hears how it went. */
export function usePaymentV2(options: IPaymentOptions = {}): IPaymentHook {
  // Kept after it has been dismissed: the modal reads its words while it fades.
  const [setback, setSetback] = useState<ISetback>();
  const [isPaymentError, setIsPaymentError] = useState(false);
  const [amount, setAmount] = useState<PayOptions['amount']>();
  const isPaymentLoading = usePayRun(({ attempt }) => attempt !== undefined);
  const offersRewards = use(NavigationRouteContext)?.name === SCREENS.CHECKOUT_PAYMENT;
  useJuspay();

  function raise(latest: ISetback): void {
    setSetback(latest);
    setIsPaymentError(true);
  }
  const payer = usePayer({
    onSetback: raise,
    onSuccess(result, paid) {
      setIsPaymentError(false);
      options.onSuccess?.(result, paid);
    },
  });

  // The card screens keep the `onPay` with which they were opened, and a lender's tokens may come after that.
  const latest = useRef(options);
  useEffect(() => {
    latest.current = options;
  });

  const onPay: OnPay = async (payOptions, source) => {
    if (!hasSomethingToPay(payOptions)) return;
    const kind = payOptions.paymentType === 'WALLET' ? 'wallet' : 'order';
    const request: PayRequest = {
      ...payOptions,
      ...pick(latest.current, ['credData', 'simplBnplData', 'lazyPayData', 'paymentLoadingData']),
      method: payOptions.method ?? '',
      reward:
        offersRewards && kind === 'order' ? pick(useRewardsStore.getState(), ['rewardsData', 'selectedReward']) : {},
    };
    await runPayment({
      kind,
      payer,
      amount: number(payOptions.amount) ?? latest.current.amount,
      request: orderRequestOf(request),
      context: 'getPaymentInfo',
      provider: providerOf(request),
      onStart() {
        setAmount(payOptions.amount);
        reportPaymentStart(payOptions, source);
        if (handlerOf(request.method)?.readsMessages) void requestSMSPermission();
      },
    });
  };

  return {
    state: {
      isPaymentError,
      setback,
      isPaymentLoading,
      amount,
    },
    actions: {
      onPay,
      handleSetPaymentError: (isRaised) =>
        isRaised ? raise(usePayRun.getState().latestSetback) : setIsPaymentError(false),
      handleFailure: () => latest.current.onFailure?.(),
    },
  };
}
