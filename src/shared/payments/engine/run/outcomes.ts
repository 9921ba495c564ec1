import { omit } from 'es-toolkit';

import { dropPayment, type IOpenPayment, markPayment } from '@/stores/payments';

import { closeGateway } from '../providers/gateway';
import type { PaymentResult } from '../types';
import { noteNewOrder } from './lostNumber';
import { endAttempt, enterStage, type IAttempt, type IPayer, markPlaced, usePayRun } from './payRun';
import { closeScreen, closeScreensAbove, closeWaitingScreens, isInFront } from './screens';
import { type ISetback, toastSetback } from './setback';

const { getState: run, setState: changeRun } = usePayRun;

export function tellSetback(payer: IPayer | undefined, setback: ISetback): void {
  changeRun({ latestSetback: setback });
  if (payer?.isThere()) payer.onSetback(setback);
  else toastSetback(setback);
}

/** Forgets a payment that is decided. False when the phone will have it again at the next start. */
export function closePayment(id: string): boolean {
  markPlaced(id);
  changeRun(({ payers }) => ({ payers: omit(payers, [id]) }));
  return dropPayment(id);
}

/** Else the customer would go on there, and pay for what is over. */
export function closeProvider(id: string): void {
  const { attempt } = run();
  if (attempt?.id !== id || attempt.stage !== 'paying') return;
  enterStage(id, 'settling');
  closeGateway();
}

function endWait({ id }: IAttempt): void {
  closeProvider(id);
  endAttempt();
  closeWaitingScreens();
}

export function complete({ id, kind, amount: asked }: IOpenPayment, told: PaymentResult): void {
  const { attempt, payers } = run();
  const isForgotten = closePayment(id);
  noteNewOrder(told.order_id);
  const isSamePurchase = attempt?.kind === kind;
  // What a second try was for is paid now: it goes no further, and its failure would be no news.
  if (isSamePurchase) {
    markPayment(attempt.id, { isSuperseded: true });
    endWait(attempt);
  }
  const result = { ...told, amount: told.amount ?? asked };
  const amount = asked ?? told.amount ?? 0;
  const payer = [payers[id], isSamePurchase ? attempt.payer : undefined].find((it) => it && isInFront(it));
  if (payer) {
    closeScreensAbove(payer);
    payer.onSuccess(result, amount);
  }
  // One of an earlier run that the phone can't forget would be news at each start.
  else if (isForgotten || payers[id]) changeRun({ unclaimed: [...run().unclaimed, { kind, result, amount }] });
  // Whoever came back to a top-up's page would pay once more. An order's page then shows an empty cart.
  if (!payer && kind === 'wallet' && payers[id]?.isThere()) closeScreen(payers[id].routeKey);
}

/** Where nobody takes money, it is the order that has failed. */
export const failureOf = (payment?: IOpenPayment): ISetback => ({
  kind: payment?.hasNoProvider ? 'refused' : 'failed',
});

export function fail(payment: IOpenPayment, setback: ISetback = failureOf(payment)): void {
  const { id, kind, isSuperseded } = payment;
  const { attempt, payers } = run();
  const isForgotten = closePayment(id);
  const isBeingReplaced = attempt?.kind === kind && attempt.id !== id;
  if (attempt?.id === id) endWait(attempt);
  if (!isSuperseded && !isBeingReplaced && (isForgotten || payers[id])) tellSetback(payers[id], setback);
}

/** Nobody can tell how it will end. The customer may go on; the payment is watched as before. */
export function leaveUnconfirmed(id: string): void {
  const { attempt } = run();
  if (attempt?.id !== id) return;
  endAttempt();
  closeWaitingScreens();
  tellSetback(attempt.payer, { kind: attempt.stage === 'placing' ? 'unplaced' : 'unconfirmed', of: attempt.kind });
}
