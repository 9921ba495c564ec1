import { useRawUserStore } from '@/session/user';
import { type IOpenPayment, markPayment, useOpenPayments } from '@/stores/payments';

import { POLLING_CONSTANTS } from '../constants';
import { closePayment, complete, fail, giveUp } from './outcomes';
import { confirmOrder, fetchStatus } from './paymentRequests';

const { POLLING_TIMEOUT, SUCCESS_STATUS, FAILURE_STATUS } = POLLING_CONSTANTS;

/** A payment is asked about only under the login that made it. */
export function ownPayments(): readonly IOpenPayment[] {
  const { id, isLoggedIn } = useRawUserStore.getState().user;
  return isLoggedIn ? useOpenPayments.getState().payments.filter(({ customerId }) => customerId === String(id)) : [];
}

/** Looked up anew after every wait: another answer may have decided it, or its customer may have left. */
const stillOpen = (orderId: string) => ownPayments().find((payment) => payment.orderId === orderId);

const awaitsConfirmation = (payment?: IOpenPayment) => payment?.needsConfirmation === true && !payment.isSuperseded;

async function confirm(orderId: string, isFirstTry: boolean): Promise<void> {
  const outcome = await confirmOrder(orderId);
  const payment = stillOpen(orderId);
  if (!payment || outcome === 'unknown') return;
  // A repeat may be refused because the try whose answer was lost has placed the order. The status tells.
  if (outcome === 'refused' && isFirstTry) fail(payment);
  else markPayment(orderId, { needsConfirmation: false });
}

async function decide(orderId: string, isFirstTry: boolean): Promise<void> {
  if (awaitsConfirmation(stillOpen(orderId))) await confirm(orderId, isFirstTry);
  const told = stillOpen(orderId) && (await fetchStatus(orderId));
  const payment = stillOpen(orderId);
  if (!payment || !told) return;
  if (told.status === FAILURE_STATUS) fail(payment);
  else if (told.status === SUCCESS_STATUS && !awaitsConfirmation(payment)) complete(payment, told);
}

const beingAsked: string[] = [];

/** Asks the back end how a payment stands and acts on the answer, which alone decides. */
export async function checkPayment(orderId: string, { isFirstTry = false } = {}): Promise<void> {
  beingAsked.push(orderId);
  try {
    await decide(orderId, isFirstTry);
  } finally {
    beingAsked.splice(beingAsked.indexOf(orderId), 1);
  }
}

async function checkUntilOverdue({ orderId, startedAt }: IOpenPayment): Promise<void> {
  const isLastRequest = Date.now() - startedAt >= POLLING_TIMEOUT;
  await checkPayment(orderId);
  if (isLastRequest && stillOpen(orderId)) giveUp(orderId);
}

/** One round of the poll. On a slow line it waits for the last round's answer, unless there may be news. */
export function pollPayments({ isUrgent = false } = {}): void {
  for (const payment of ownPayments()) {
    if (!payment.isOverdue && (isUrgent || !beingAsked.includes(payment.orderId))) void checkUntilOverdue(payment);
  }
}

/** What an earlier run has given up on is asked about once more. */
export async function settleOverduePayments(): Promise<void> {
  const settle = async ({ orderId }: IOpenPayment) => {
    await checkPayment(orderId);
    if (stillOpen(orderId)) closePayment(orderId);
  };
  await Promise.all(
    ownPayments()
      .filter(({ isOverdue }) => isOverdue)
      .map(settle),
  );
}
