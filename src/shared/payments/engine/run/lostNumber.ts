import { difference } from 'es-toolkit';

import { markPayment } from '@/stores/payments';

import { findOpen, ownPayments } from './ownPayments';
import { fetchOrderNumbers } from './paymentRequests';

/** Called before the request for a new order leaves. */
export async function noteOtherOrders(id: string): Promise<void> {
  // These may still be paid, and be listed then.
  const unpaid = ownPayments().flatMap(({ orderId }) => orderId ?? []);
  const placed = await fetchOrderNumbers();
  if (placed) markPayment(id, { ordersBefore: [...placed, ...unpaid] });
}

/** An order whose number was in a lost answer is listed among the customer's orders once it is paid. */
export async function findLostNumber(id: string): Promise<string | undefined> {
  const { ordersBefore, isSuperseded } = findOpen(id) ?? {};
  // The new order may also be the one that has taken its place.
  if (!ordersBefore || isSuperseded) return undefined;
  const [orderId] = difference((await fetchOrderNumbers()) ?? [], ordersBefore);
  if (orderId) markPayment(id, { orderId });
  return orderId;
}
