import type { IOpenPayment } from '@/stores/payments';

import { POLLING_CONSTANTS } from '../constants';
import { whenGatewayIsGone } from '../providers/gateway';
import { findLostNumber } from './lostNumber';
import { closeProvider, complete, fail } from './outcomes';
import { findOpen, ownPayments } from './ownPayments';
import { fetchStatus } from './paymentRequests';
import { isOfThisRun } from './payRun';
import { mayPlace, placeOrder } from './placing';

const { SUCCESS_STATUS, FAILURE_STATUS } = POLLING_CONSTANTS;

/** About any other one it is enough to ask at a start, and on each return to the app. */
export const isRecent = ({ id, days }: IOpenPayment): boolean => days.length <= 1 || isOfThisRun(id);

/**
 * Asks the back end how a payment stands and acts on the answer, which alone decides. Changes nothing there. Resolves
 * to whether there was an answer.
 */
export async function checkPayment(id: string): Promise<boolean> {
  const orderId = findOpen(id)?.orderId ?? (await findLostNumber(id));
  const told = orderId && (await fetchStatus(orderId));
  if (told && told.status === FAILURE_STATUS) closeProvider(id);
  await whenGatewayIsGone();
  const payment = findOpen(id);
  if (!payment || !told) return false;
  if (told.status === FAILURE_STATUS) fail(payment);
  // An order that is still to be placed has nothing to pay, which may read as paid.
  else if (told.status === SUCCESS_STATUS && !mayPlace(payment)) complete(payment, { ...told, order_id: orderId });
  // An earlier run has confirmed it in vain, and none confirms it again.
  else if (payment.hasNoProvider && !isRecent(payment)) fail(payment, { kind: 'unplaced' });
  return true;
}

const beingFollowed: string[] = [];

/** Places the order as long as that is wanted, and asks how it stands. */
export async function followPayment(
  { id, orderId }: Pick<IOpenPayment, 'id' | 'orderId'>,
  { isFirstTry = false } = {},
): Promise<void> {
  beingFollowed.push(id);
  try {
    const payment = findOpen(id);
    if (orderId && payment && mayPlace(payment)) await placeOrder({ id, orderId, isFirstTry });
    await checkPayment(id);
  } finally {
    beingFollowed.splice(beingFollowed.indexOf(id), 1);
  }
}

/** One round of the poll. On a slow line it waits for the last round's answer. */
export function pollPayments(): void {
  for (const payment of ownPayments())
    if (isRecent(payment) && !beingFollowed.includes(payment.id)) void followPayment(payment);
}

/** For when there may be news. */
export function askAboutPayments(): void {
  for (const payment of ownPayments()) void followPayment(payment);
}
