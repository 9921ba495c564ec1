import { isChanging } from '@/session/changes';
import { useAddressStore } from '@/stores/addresses';
import { useCartStore } from '@/stores/cart';
import type { IOpenPayment } from '@/stores/payments';

import { POLLING_CONSTANTS } from '../constants';
import { fail } from './outcomes';
import { findOpen } from './ownPayments';
import { confirmOrder } from './paymentRequests';
import { markPlaced, usePayRun } from './payRun';

/** Tells one basket from another: what is in it, what it costs and where it goes. */
export function readBasket(): string {
  const { products, discountedPrice } = useCartStore.getState().cart;
  const { selectedAddressId } = useAddressStore.getState();
  return JSON.stringify([
    selectedAddressId,
    discountedPrice,
    products.map(({ quantity, item }) => [item?.sku, quantity]),
  ]);
}

/**
 * Nobody takes money for such an order, so placing it again by itself is safe only while it is what the customer still
 * wants: for some minutes after their press, in the same run, without a newer payment, and with the same basket.
 */
export function mayPlace({ id, isSuperseded }: IOpenPayment): boolean {
  const { attempt, unplaced } = usePayRun.getState();
  const { basket, pressedAt = 0 } = unplaced[id] ?? {};
  return (
    !isSuperseded &&
    (attempt?.kind !== 'order' || attempt.id === id) &&
    // One that lies ahead is from before the clock was set back.
    Math.abs(Date.now() - pressedAt) < POLLING_CONSTANTS.POLLING_TIMEOUT &&
    basket === readBasket()
  );
}

const confirmations = new Set<Promise<unknown>>();

/** For whoever is about to order once more: the answer may be that there is an order already. */
export const whenPlacingEnds = (): Promise<unknown> => Promise.all(confirmations);

interface IPlacing {
  id: string;
  orderId: string;
  isFirstTry?: boolean;
}

/** Any number of times the same: the back end places an order once. */
export async function placeOrder({ id, orderId, isFirstTry }: IPlacing): Promise<void> {
  // Parcels may be about to go elsewhere. A "no" of `mayPlace` would let the order count as placed meanwhile.
  if (isChanging('addresses')) return;
  const confirmation = confirmOrder(orderId);
  confirmations.add(confirmation);
  const outcome = await confirmation;
  confirmations.delete(confirmation);
  const payment = findOpen(id);
  if (!payment || outcome.kind === 'unknown') return;
  // A repeat may be refused because the try whose answer was lost has placed the order. The status tells.
  if (outcome.kind === 'refused' && isFirstTry) fail(payment, { kind: 'refused', reason: outcome.reason });
  else markPlaced(id);
}
