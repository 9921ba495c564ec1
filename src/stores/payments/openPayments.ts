import { create } from 'zustand';
import { persist, type PersistStorage } from 'zustand/middleware';

import { logError } from '@/core/errors/logError';
import { filledText, flag, list, needed, number, oneOf, record, type Shaped } from '@/core/shape';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { MMKVStorage } from '@/core/storage/MMKVStorage';
import { parseStoredJson } from '@/core/storage/parseStoredJson';

const openPayment = record({
  orderId: needed(filledText),
  /** "wallet" is a top-up. */
  kind: needed(oneOf(['order', 'wallet'])),
  customerId: needed(filledText),
  startedAt: needed(number),
  amount: number,
  /** Nobody takes money for it now, be it cash on delivery or the wallet's: it is placed by a confirmation. */
  hasNoProvider: flag,
  /** That hasn't gone through yet. */
  needsConfirmation: flag,
  /** Another payment has taken its place, so it ends silently unless it completes. */
  isSuperseded: flag,
  /** The customer has gone back before paying, so it asks no question before the next one. */
  isLeftUnpaid: flag,
  /** It is no longer asked about in this run, and once more in the next. */
  isOverdue: flag,
});
export type IOpenPayment = Shaped<typeof openPayment>;
export type PaymentKind = IOpenPayment['kind'];

const openPayments = list(openPayment);

interface IOpenPayments {
  payments: readonly IOpenPayment[];
}

// It acts at once: the phone may end the app as soon as a payment app is in front.
const storage: PersistStorage<IOpenPayments> = {
  getItem: (key) => ({ state: { payments: openPayments(parseStoredJson(key, MMKVStorage.getString(key))) ?? [] } }),
  setItem(key, { state: { payments } }) {
    try {
      if (payments.length > 0) MMKVStorage.set(key, JSON.stringify(payments));
      else MMKVStorage.delete(key);
    } catch (error) {
      // A full phone must not stop a payment half-way: this run knows it all the same.
      logError(error, { context: 'storeOpenPayments' });
    }
  },
  removeItem: MMKVStorage.delete,
};

/** The payments whose outcome the back end hasn't told yet. They outlast the run, and a login that has lapsed. */
export const useOpenPayments = create<IOpenPayments>()(
  persist((): IOpenPayments => ({ payments: [] }), { name: LOCAL_STORAGE_KEYS.OPEN_PAYMENTS, storage }),
);

const change = (next: (payments: readonly IOpenPayment[]) => readonly IOpenPayment[]) =>
  void useOpenPayments.setState(({ payments }) => ({ payments: next(payments) }));

export const keepPayment = (payment: IOpenPayment): void =>
  change((payments) => [...payments.filter(({ orderId }) => orderId !== payment.orderId), payment]);

export const markPayment = (orderId: string, marks: Partial<IOpenPayment>): void =>
  change((payments) => payments.map((payment) => (payment.orderId === orderId ? { ...payment, ...marks } : payment)));

export const dropPayments = (isOver: (payment: IOpenPayment) => boolean): void =>
  change((payments) => payments.filter((payment) => !isOver(payment)));
