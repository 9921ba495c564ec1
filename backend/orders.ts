import type { PlacedOrder } from './data/orders.ts';
import { meerasOrders } from './data/orders.ts';
import type { Person } from './data/people.ts';
import type { Order, Payment } from './payments/payments.ts';
import { newPayments } from './payments/payments.ts';
import type { Site } from './site.ts';

const newOrders = () => new Map<string, PlacedOrder>();

function placedBy(
  { id, customer, createdAt, method, amount }: Payment,
  { lines, address, total, bill }: Order,
): PlacedOrder {
  return {
    id,
    ownerId: customer.id,
    status: lines.some(({ product }) => product.isRx) ? 'Awaiting prescription' : 'Confirmed',
    placedAt: createdAt,
    lines,
    address,
    total,
    prepaid: method === 'CASH_ON_DELIVERY' ? 0 : amount,
    fromWallet: bill.fromWallet,
    pointsAtStake: 0,
  };
}

/** The orders of a back end, the same for every feature that asks: the samples, and those that the checkout placed. */
export function ordersOf({ brand, shared }: Site) {
  const orders = shared(newOrders);
  if (orders.size === 0) for (const sample of meerasOrders(brand)) orders.set(sample.id, sample);

  function all(): PlacedOrder[] {
    for (const payment of shared(newPayments).values()) {
      const { id, status, order } = payment;
      if (status === 'COMPLETED' && order && !orders.has(id)) orders.set(id, placedBy(payment, order));
    }
    return [...orders.values()];
  }

  /** The latest first. */
  const ownedBy = (customer: Person): PlacedOrder[] =>
    all()
      .filter(({ ownerId }) => ownerId === customer.id)
      .toSorted((one, other) => other.placedAt.getTime() - one.placedAt.getTime());

  return {
    ownedBy,
    /** Somebody else's order is none. */
    find: (customer: Person, orderId: string) => ownedBy(customer).find(({ id }) => id === orderId),
    ship(orderId: string): void {
      const order = all().find(({ id }) => id === orderId);
      if (order?.status !== 'Confirmed') throw new Error(`${orderId} is no order that waits to be shipped.`);
      order.status = 'Shipped';
    },
  };
}
