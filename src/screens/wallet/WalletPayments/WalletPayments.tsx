import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { goBack } from '@/actions';
import { RouteActions } from '@/core/navigation/routeActions';
import { amount as rupees, filledText, orElse, record } from '@/core/shape';
import type { IScreenProps } from '@/navigation/routeTable';
import type { PaymentResult } from '@/shared/payments/engine';
import { fetchChangedWallet } from '@/stores/wallet';

import { successRoute } from '../successRoute';
import { useWalletPaymentContext } from '../WalletPaymentContext';
import { TopUpMethods } from './TopUpMethods';
import { TopUpSuccess } from './TopUpSuccess';

export const params = record({
  ...successRoute.fields,
  amount: rupees,
  successLabel: orElse(filledText, 'Go To Dashboard'),
});

/** Whoever came from the checkout has no top-up screen open that would ask, and the top bar shows the balance too. */
function useNewBalanceOnLeaving(): void {
  const { isWalletPaymentSuccess } = useWalletPaymentContext().state;
  const leave = useEffectEvent(() => {
    if (isWalletPaymentSuccess) fetchChangedWallet();
  });
  useEffect(() => () => leave(), []);
}

/** Pays an amount into the wallet, confirms it, and leads on to where the opener asked. */
export function WalletPayments({ navigation, route }: IScreenProps) {
  const { amount, successLabel, successScreen, successScreenParams } = params(route.params ?? {})!;
  const { setIsWalletPaymentSuccess } = useWalletPaymentContext().actions;
  const [result, setResult] = useState<PaymentResult>();
  useNewBalanceOnLeaving();

  // As when a link has opened the screen.
  const cannotPay = useIsFocused() && !amount && !result;
  useEffect(() => {
    if (cannotPay) goBack(navigation);
  }, [cannotPay, navigation]);

  function onSuccess(told: PaymentResult, paid: number): void {
    setResult({ ...told, amount: told.amount ?? paid });
    setIsWalletPaymentSuccess(true);
  }

  // The stack acts on its uppermost screen, whoever asks: also after a second press, or a late answer.
  function goOn(): void {
    if (navigation.isFocused()) navigation.dispatch(RouteActions.replace(successScreen, successScreenParams));
  }
  function onFailure(): void {
    if (navigation.isFocused()) goBack(navigation);
  }

  if (result) return <TopUpSuccess result={result} successLabel={successLabel} onGoOn={goOn} />;
  return amount ? <TopUpMethods amount={amount} onSuccess={onSuccess} onFailure={onFailure} /> : null;
}
