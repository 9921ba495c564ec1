import { filledList, needed, number, record, type Shaped, text } from '@/core/shape';

export const transactionEntry = record({
  /** In rupees: above 0 for money that came in. */
  cashbackPoints: number,
  /** Shown as it comes. */
  redeemedDate: text,
  orderId: text,
});
export type ITransactionEntry = Shaped<typeof transactionEntry>;

export const walletTransaction = record({ transactions: needed(filledList(transactionEntry)) });
