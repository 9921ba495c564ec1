import { round } from 'es-toolkit';

import type { Person } from '../data/people.ts';

export interface WalletTransaction {
  /** In rupees: above 0 for money that came in. */
  change: number;
  at: Date;
  /** Of the order that was paid or refunded, or of the top-up. */
  orderId?: string;
}

const DAY = 86_400_000;

/** The customers' wallets. A balance changes here alone, so that its transactions add up to it. */
export function newWallets() {
  const histories = new Map<string, WalletTransaction[]>();

  function historyOf({ id, walletPoints }: Person): WalletTransaction[] {
    const opening = walletPoints > 0 ? [{ change: walletPoints, at: new Date(Date.now() - 30 * DAY) }] : [];
    if (!histories.has(id)) histories.set(id, opening);
    return histories.get(id)!;
  }

  return {
    /** The latest first. */
    transactionsOf: (customer: Person): readonly WalletTransaction[] => historyOf(customer),

    /** A top-up, a reward or a refund; below 0, what an order takes. */
    change(customer: Person, change: number, orderId?: string): void {
      if (change === 0) return;
      historyOf(customer).unshift({ change, at: new Date(), orderId });
      const balance = round(customer.walletPoints + change, 2);
      Object.assign(customer, { walletPoints: balance, walletAmount: balance });
    },
  };
}

/** As the app lists it. */
export const transactionRecord = ({ change, at, orderId = '' }: WalletTransaction) => ({
  cashbackPoints: change,
  redeemedDate: at.toLocaleDateString('en-IN', { day: 'numeric', month: 'short', year: 'numeric' }),
  orderId,
});
