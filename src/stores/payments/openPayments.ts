import { union } from 'es-toolkit';
import { create } from 'zustand';
import { persist, type PersistStorage } from 'zustand/middleware';

import { logError } from '@/core/errors/logError';
import { filledText, flag, list, needed, number, oneOf, orElse, record, type Shaped, text } from '@/core/shape';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { MMKVStorage } from '@/core/storage/MMKVStorage';
import { parseStoredJson } from '@/core/storage/parseStoredJson';

const openPayment = record({
  /** Ours: the answer with the back end's own number may be lost. */
  id: needed(filledText),
  /** By which the back end is asked how it stands. */
  orderId: filledText,
  /** "wallet" is a top-up. */
  kind: needed(oneOf(['order', 'wallet'])),
  customerId: needed(filledText),
  amount: number,
  /** Nobody takes money for it now, be it cash on delivery or the wallet's: it is placed by a confirmation. */
  hasNoProvider: flag,
  /** The customer has gone on without it: it asks no question, and ends silently unless it completes. */
  isSuperseded: flag,
  /** The customer's other orders, by which its own is found when that number is lost. */
  ordersBefore: list(filledText),
  /** Those on which it was open and the app in use. */
  days: orElse(list(text), []),
});
export type IOpenPayment = Shaped<typeof openPayment>;
export type PaymentKind = IOpenPayment['kind'];

const openPayments = list(openPayment);

interface IOpenPayments {
  payments: readonly IOpenPayment[];
}

const KEY = LOCAL_STORAGE_KEYS.OPEN_PAYMENTS;
const readStored = () => openPayments(parseStoredJson(KEY, MMKVStorage.getString(KEY))) ?? [];

// It acts at once: the phone may end the app as soon as a payment app is in front.
const storage: PersistStorage<IOpenPayments> = {
  getItem: () => ({ state: { payments: readStored() } }),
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

/**
 * What may still be paid or placed at the back end, until its last word. It outlasts the run and the login: whoever
 * comes back to either is asked before they pay again.
 */
export const useOpenPayments = create<IOpenPayments>()(
  persist((): IOpenPayments => ({ payments: [] }), { name: KEY, storage }),
);

const change = (next: (payments: readonly IOpenPayment[]) => readonly IOpenPayment[]) =>
  void useOpenPayments.setState(({ payments }) => ({ payments: next(payments) }));

const today = () => new Date().toDateString();

export const keepPayment = (payment: Omit<IOpenPayment, 'days'>): void =>
  change((payments) => [...payments, { ...payment, days: [today()] }]);

export const markPayment = (id: string, marks: Partial<IOpenPayment>): void =>
  change((payments) => payments.map((payment) => (payment.id === id ? { ...payment, ...marks } : payment)));

/** False when the phone couldn't forget it, and will have it again at the next start. */
export function dropPayment(id: string): boolean {
  change((payments) => payments.filter((payment) => payment.id !== id));
  return !readStored().some((payment) => payment.id === id);
}

const MOST_DAYS = 5;

/** Ends the wait for a word that never comes. Days are counted as they are met, since a phone's clock can be set. */
export function countDay(): void {
  change((payments) =>
    payments
      .map((payment) => ({ ...payment, days: union(payment.days, [today()]) }))
      .filter(({ days }) => days.length <= MOST_DAYS),
  );
}
