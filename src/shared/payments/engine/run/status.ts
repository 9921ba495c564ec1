import type { IOpenPayment } from '@/stores/payments';

import { POLLING_CONSTANTS } from '../constants';
import { closePayment, complete, fail, giveUp } from './outcomes';
import { findOpen, ownPayments } from './ownPayments';
import { fetchStatus } from './paymentRequests';
import { mayPlace, placeOrder } from './placing';

const { POLLING_TIMEOUT, SUCCESS_STATUS, FAILURE_STATUS } = POLLING_CONSTANTS;

/**
 * Asks the back end how a payment stands and acts on the answer, which alone decides. Changes nothing there. Resolves
 * to whether there was an answer.
 */
export async function checkPayment(orderId: string): Promise<boolean> {
  const told = findOpen(orderId) && (await fetchStatus(orderId));
  const payment = findOpen(orderId);
  if (!payment || !told) return false;
  if (told.status === FAILURE_STATUS) fail(payment);
  // An order that is still to be placed has nothing to pay, which may read as paid.
  else if (told.status === SUCCESS_STATUS && !mayPlace(payment)) complete(payment, told);
  return true;
}

const beingFollowed: string[] = [];

/** Places the order as long as that is wanted, and asks how it stands. */
export async function followPayment(orderId: string, { isFirstTry = false } = {}): Promise<void> {
  beingFollowed.push(orderId);
  try {
    const payment = findOpen(orderId);
    if (payment && mayPlace(payment)) await placeOrder(orderId, { isFirstTry });
    await checkPayment(orderId);
  } finally {
    beingFollowed.splice(beingFollowed.indexOf(orderId), 1);
  }
}

async function followUntilOverdue({ orderId, startedAt }: IOpenPayment): Promise<void> {
  // One that lies ahead by more than that is from before the clock was set back.
  const isLastRequest = Math.abs(Date.now() - startedAt) >= POLLING_TIMEOUT;
  await followPayment(orderId);
  if (isLastRequest && findOpen(orderId)) giveUp(orderId);
}

/** One round of the poll. On a slow line it waits for the last round's answer, unless there may be news. */
export function pollPayments({ isUrgent = false } = {}): void {
  for (const payment of ownPayments()) {
    if (!payment.isOverdue && (isUrgent || !beingFollowed.includes(payment.orderId))) void followUntilOverdue(payment);
  }
}

/** What an earlier run has given up on is asked about once more. */
export async function settleOverduePayments(): Promise<void> {
  const settle = async ({ orderId }: IOpenPayment) => {
    await checkPayment(orderId);
    if (findOpen(orderId)) closePayment(orderId);
  };
  await Promise.all(
    ownPayments()
      .filter(({ isOverdue }) => isOverdue)
      .map(settle),
  );
}
