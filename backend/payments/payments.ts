import type { Bill, Line } from '../cart/bill.ts';
import type { Address } from '../data/addresses.ts';
import type { Person } from '../data/people.ts';
import type { Product } from '../data/products.ts';

/** The cart as it was when the customer pressed. */
export interface Order {
  lines: readonly (Line & { product: Product })[];
  bill: Bill;
  /** What it costs by the chosen way of paying, with the wallet's part. */
  total: number;
  address: Address;
  /** The consultation that is booked with it; empty without one. */
  bookSlotData: Readonly<Record<string, unknown>>;
}

/** What a payment is for. */
export interface Purchase {
  /** What the customer pays now, or to the courier. */
  amount: number;
  bonusAmount: number;
  /** A top-up has none. */
  order?: Order;
  /** Hands over what was paid for. Runs once. */
  deliver: (paymentId: string) => void;
}

export interface Payment extends Purchase {
  id: string;
  customer: Person;
  /** The code of the way of paying. */
  method: string;
  /** No provider takes money for it: the app's confirmation completes it. */
  isPlacedByConfirmation: boolean;
  status: 'PROCESSING' | 'COMPLETED' | 'FAILED';
  createdAt: Date;
}

/** All payments of a back end by their id. The completed ones with an `order` are the placed orders. */
export const newPayments = () => new Map<string, Payment>();

/** The first outcome holds. */
export function settle(payment: Payment, status: 'COMPLETED' | 'FAILED'): void {
  if (payment.status !== 'PROCESSING') return;
  payment.status = status;
  if (status === 'COMPLETED') payment.deliver(payment.id);
}
