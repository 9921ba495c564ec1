import { difference } from 'es-toolkit';

import { markPayment } from '@/stores/payments';

import { findOpen, ownPayments } from './ownPayments';
import { fetchOrderNumbers } from './paymentRequests';
import { isUnderWay } from './payRun';

/** Called before the request for a new order leaves. */
export async function noteOtherOrders(id: string): Promise<void> {
  // These may still be paid, and be listed then.
  const unpaid = ownPayments().flatMap(({ orderId }) => orderId ?? []);
  const placed = await fetchOrderNumbers();
  // By now another try may have been paid that this answer doesn't list yet.
  if (placed && !findOpen(id)?.isSuperseded) markPayment(id, { ordersBefore: [...placed, ...unpaid] });
}

/** Keeps payments whose own number is lost from taking this order for theirs. */
export function noteNewOrder(orderId: string): void {
  for (const { id, ordersBefore } of ownPayments())
    if (ordersBefore) markPayment(id, { ordersBefore: [...ordersBefore, orderId] });
}

/**
 * Whose number this may be. Of several it is the latest, about which the customer would be asked. One whose own answer
 * may still come is waited for.
 */
const findNameless = (listed: string) =>
  ownPayments().findLast(
    ({ id, orderId, ordersBefore }) => !orderId && (ordersBefore ? !ordersBefore.includes(listed) : isUnderWay(id)),
  );

/** An order whose number was in a lost answer is listed among the customer's orders once it is paid. */
export async function findLostNumber(id: string): Promise<string | undefined> {
  if (!findOpen(id)?.ordersBefore) return undefined;
  const placed = (await fetchOrderNumbers()) ?? [];
  const named = ownPayments().flatMap(({ orderId }) => orderId ?? []);
  const orderId = difference(placed, named).find((listed) => findNameless(listed)?.id === id);
  if (orderId) markPayment(id, { orderId });
  return orderId;
}
