import { omit } from 'es-toolkit';

import { toast } from '@/core/toast';
import { dropPayments, type IOpenPayment, markPayment, useOpenPayments } from '@/stores/payments';

import { closeGateway } from '../providers/gateway';
import type { PaymentResult } from '../types';
import { endAttempt, type IPayer, usePayRun } from './payRun';
import { closeScreensAbove, closeWaitingScreens } from './screens';
import { type ISetback, toastSetback } from './setback';

const { getState: run, setState: changeRun } = usePayRun;

export function tellSetback(payer: IPayer | undefined, setback: ISetback): void {
  changeRun({ latestSetback: setback });
  if (payer?.isThere()) payer.onSetback(setback);
  else toastSetback(setback);
}

/** Forgets a payment that is decided, and returns who started it. */
export function closePayment(orderId: string): IPayer | undefined {
  const { payers, baskets } = run();
  dropPayments((payment) => payment.orderId === orderId);
  changeRun({ payers: omit(payers, [orderId]), baskets: omit(baskets, [orderId]) });
  return payers[orderId];
}

/** Ends the wait for this payment, and leaves that for another alone. */
function stopWaitingFor(orderId: string): void {
  if (run().attempt?.orderId !== orderId) return;
  endAttempt();
  closeWaitingScreens();
}

export function complete({ orderId, kind, amount: asked }: IOpenPayment, told: Omit<PaymentResult, 'order_id'>): void {
  const payer = closePayment(orderId);
  // What a second try was for is paid now: it goes no further, and its failure would be no news.
  const { attempt } = run();
  if (attempt?.kind === kind) {
    if (attempt.orderId) markPayment(attempt.orderId, { isSuperseded: true });
    // Else the customer would go on there, and pay twice.
    if (!attempt.isProviderDone) closeGateway();
    endAttempt();
    closeWaitingScreens();
  }
  const result = { ...told, order_id: orderId, amount: told.amount ?? asked };
  const amount = asked ?? told.amount ?? 0;
  if (!payer?.isThere()) return changeRun({ unclaimed: [...run().unclaimed, { kind, result, amount }] });
  closeScreensAbove(payer.routeKey);
  payer.onSuccess(result, amount);
}

/** Where nobody takes money, it is the order that has failed. */
export const failureOf = (payment?: IOpenPayment): ISetback => ({
  kind: payment?.hasNoProvider ? 'refused' : 'failed',
});

export function fail(payment: IOpenPayment, setback: ISetback = failureOf(payment)): void {
  const { orderId, kind, isSuperseded } = payment;
  const payer = closePayment(orderId);
  const { attempt } = run();
  const isBeingReplaced = attempt?.kind === kind && attempt.orderId !== orderId;
  stopWaitingFor(orderId);
  if (!isSuperseded && !isBeingReplaced) tellSetback(payer, setback);
}

/** The provider is done and the back end still doesn't know. The customer may go on; the payment is watched as before. */
export function leaveUnconfirmed(orderId: string): void {
  const { attempt } = run();
  if (attempt?.orderId !== orderId) return;
  endAttempt();
  tellSetback(run().payers[orderId], { kind: attempt.isPlacing ? 'unplaced' : 'unconfirmed' });
}

/** The customer has gone back before paying, as the provider itself says. It ends silently, and hinders no other one. */
export function leaveUnpaid(orderId: string): void {
  markPayment(orderId, { isSuperseded: true, isLeftUnpaid: true });
  stopWaitingFor(orderId);
}

export function giveUp(orderId: string): void {
  const payment = useOpenPayments.getState().payments.find((open) => open.orderId === orderId);
  if (!payment || payment.isOverdue) return;
  markPayment(orderId, { isOverdue: true });
  stopWaitingFor(orderId);
  const what = payment.hasNoProvider ? 'order' : 'payment';
  if (!payment.isSuperseded) toast('warning', `We could not confirm your ${what} yet. Please see your orders.`);
}
