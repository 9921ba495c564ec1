/*
 * Shows the wait for a CRED payment, and closes itself on a confirmed cancel or when the time is
 * up.
 */
import { number, record } from '@/core/shape';
import type { IScreenProps } from '@/navigation/routeTable';

import { closeScreen } from './closeScreen';
import { CredWaitingScreen } from './CredWaitingScreen';

export const params = record({ amount: number });

/** Leaving it ends nothing: the payment is followed on. */
export function CredPay(screen: IScreenProps) {
  // Without a readable amount it shows 0.
  const { amount = 0 } = params(screen.route.params) ?? {};
  return <CredWaitingScreen amount={amount} actions={{ onCancelPayment: () => closeScreen(screen) }} />;
}
