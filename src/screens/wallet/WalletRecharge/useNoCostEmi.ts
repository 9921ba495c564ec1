import { useEffect, useEffectEvent, useState } from 'react';

import { namedRoute } from '@/core/navigation/namedRoute';
import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { anyRecord, filledText, record } from '@/core/shape';
import { useRawUserStore } from '@/session/user';
import { PAYMENT_CONSTANT, setbackTexts, usePaymentV2 } from '@/shared/payments/engine';

import type { ITopUpPage } from '../top-up/pageShape';
import { useWallet } from '../useWallet';
import { useWalletPaymentContext } from '../WalletPaymentContext';

const sequel = record({ successScreen: filledText, successScreenParams: anyRecord });

/** A top-up in instalments skips the list of methods: its payment runs on this screen. */
export function useNoCostEmi({ noCostEmi, cardData, lumoEvent }: ITopUpPage = {}) {
  const {
    state: { paymentJson },
    action,
  } = useWallet({ disableUseEffectCall: true });
  // A guest can't pay before the login, to which only the other button leads.
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const lacksMethods = isLoggedIn && noCostEmi?.enableNoCostEmi === true && !paymentJson;
  const getPaymentMethods = useEffectEvent(action.getPaymentMethods);
  useEffect(() => {
    if (lacksMethods) getPaymentMethods();
  }, [lacksMethods]);
  const emiSection = paymentJson?.sections.find(({ method }) => method === PAYMENT_CONSTANT.NO_COST_EMI) ?? null;

  const { setIsWalletPaymentSuccess } = useWalletPaymentContext().actions;
  const [paidOrderId, setPaidOrderId] = useState('');
  const payment = usePaymentV2({
    onSuccess({ order_id }) {
      setIsWalletPaymentSuccess(true);
      setPaidOrderId(order_id);
    },
  });
  // One render later: the way on may close this screen, which has the new balance to ask for first.
  const goOn = useEffectEvent(() => {
    const { successScreen, successScreenParams } = sequel(lumoEvent?.props) ?? {};
    const next = namedRoute(successScreen, successScreenParams);
    if (next) navigate(next.name, next.params);
  });
  useEffect(() => {
    if (paidOrderId) goOn();
  }, [paidOrderId]);

  const [noCostActive, setNoCostActive] = useState(false);
  const { isPaymentError, setback } = payment.state;
  const { onPay, handleSetPaymentError } = payment.actions;
  useEffect(() => {
    if (isPaymentError && !noCostActive) handleSetPaymentError(false);
  }, [isPaymentError, noCostActive, handleSetPaymentError]);

  function openCardScreen(amount: string): void {
    setNoCostActive(true);
    const method = { ...emiSection, ...(cardData && { cardData }) };
    navigate(SCREENS.NO_COST_EMI_PAYMENT, {
      ...method,
      // Without its type the engine would pay for the cart.
      paymentData: { ...method, amount, paymentType: 'WALLET' },
      actions: { handleOnPay: onPay },
    });
  }

  const failureTexts = (setback && setbackTexts(setback)) ?? paymentJson?.paymentFailedData;
  return {
    emiSection,
    noCostActive,
    setNoCostActive,
    isPaymentError,
    failureTexts,
    handleSetPaymentError,
    openCardScreen,
  };
}
