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

/** Keeps payments whose own number is lost from taking this order for theirs. */
export function noteNewOrder(orderId: string): void {
  for (const { id, ordersBefore } of ownPayments())
    if (ordersBefore) markPayment(id, { ordersBefore: [...ordersBefore, orderId] });
}

/** An order whose number was in a lost answer is listed among the customer's orders once it is paid. */
export async function findLostNumber(id: string): Promise<string | undefined> {
  if (!findOpen(id)?.ordersBefore) return undefined;
  const placed = await fetchOrderNumbers();
  // Another payment may have found its own meanwhile.
  const others = findOpen(id)?.ordersBefore;
  const [orderId] = placed && others ? difference(placed, others) : [];
  if (!orderId) return undefined;
  noteNewOrder(orderId);
  markPayment(id, { orderId });
  return orderId;
}
