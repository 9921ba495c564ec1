import { isNotNil } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { PAYMENT_CONSTANT } from '@/shared/payments/engine';
import { useCred } from '@/shared/payments/useCred';
import { type UseCartState, usePaymentEligibility } from '@/stores/cart';
import { useGetPaymentOptionsOneClickStore } from '@/stores/one-click';

import { getValidPaymentMethod, type IPaymentChoice } from './getValidPaymentMethod';

interface ISituation {
  cart: Pick<UseCartState, 'appPresenceCheck' | 'isCartLoading'>;
  areAppsChecked: boolean;
  isFocused: boolean;
  isOpen: boolean;
}

/** Asks the lenders once for a product's page. Leaving the checkout voids their answer; an open sheet then asks anew. */
function usePayLater({ cart: { isCartLoading }, isFocused, isOpen }: ISituation) {
  const [state, { checkAllEligibility }] = usePaymentEligibility({ isCartLoading });
  const { shouldDoEligibilityCheck, hasEligibilityCallBeenMade: isKnown, isEligibilityCallBeingMade: isAsking } = state;
  const hasAsked = useRef(false);
  const [hasAnswer, setHasAnswer] = useState(false);

  const mayAsk = shouldDoEligibilityCheck && isFocused;
  const isMissed = isOpen && !isKnown && !isAsking;
  const ask = useEffectEvent(() => void checkAllEligibility().then(() => setHasAnswer(true)));
  useEffect(() => {
    if (!mayAsk || (hasAsked.current && !isMissed)) return;
    hasAsked.current = true;
    ask();
  }, [mayAsk, isMissed]);

  return { ...state.eligibilityData, isAwaitingAnswer: isAsking || (mayAsk && !(hasAnswer && isKnown)) };
}

/** The one way to pay that the sheet offers. Once chosen it stays, so that it can't change under the customer's finger. */
export function usePreferredPayment(situation: ISituation) {
  const { cart, areAppsChecked } = situation;
  const paymentOrderData = useGetPaymentOptionsOneClickStore((store) => store.paymentOrderData);
  const cred = useCred();
  const { simplData, lazyPayData, isAwaitingAnswer } = usePayLater(situation);

  const [kept, keep] = useState<IPaymentChoice>();
  const chosen = paymentOrderData ? kept : undefined;
  if (!paymentOrderData && kept) keep(undefined);
  if (!chosen && areAppsChecked) {
    const choice = getValidPaymentMethod(paymentOrderData?.preferredPayments, paymentOrderData?.paymentDetails, {
      ...cart.appPresenceCheck,
      ...simplData,
      ...lazyPayData,
      isCredEligible: cred.state.isCredEligible,
    });
    if (Object.values(choice?.selectedPaymentData ?? {}).some(isNotNil)) keep(choice);
  }

  const paymentToShow = chosen?.selectedPaymentData;
  // A lender's token follows its verdict in an answer of its own.
  const lacksToken =
    (paymentToShow?.method === PAYMENT_CONSTANT.SIMPL && !simplData?.simplDirectToken) ||
    (paymentToShow?.method === PAYMENT_CONSTANT.LAZYPAY && !lazyPayData?.lazyPayDirectToken);
  const isAsking = !paymentOrderData || !areAppsChecked || cred.isAwaitingAnswer || isAwaitingAnswer;

  return {
    paymentToShow,
    preference: chosen?.selectedMethod,
    isAwaitingAnswers: paymentToShow ? lacksToken : isAsking,
    lenders: { credData: cred.state, simplBnplData: simplData, lazyPayData },
  };
}
