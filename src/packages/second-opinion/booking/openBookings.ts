import { uuid } from 'expo';
import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { converted, filledText, identifier, list, needed, number, openRecord, record, type Shaped } from '@/core/shape';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { useRawUserStore } from '@/session/user';

import type { IBooking } from '../shell/data/booking';
import type { Id } from '../shell/data/consultation';
import { lastingStorage } from '../shell/stores/lastingStorage';

const openBooking = record({
  key: needed(filledText),
  customerId: needed(filledText),
  doctorId: identifier,
  patientId: identifier,
  /** In milliseconds since the epoch. */
  askedAt: needed(number),
  /** Missing until the back end has told of it. All of it travels to the doctor. */
  made: openRecord({
    consultationId: needed(identifier),
    doctorId: identifier,
    patientId: identifier,
    loginId: identifier,
  }),
});
export type IOpenBooking = Shaped<typeof openBooking>;

/** Milliseconds. No patient waits longer, and one who has logged out may never come back. */
const LONGEST = 24 * 60 * 60_000;
const isRecent = ({ askedAt }: IOpenBooking) => Math.abs(Date.now() - askedAt) < LONGEST;

const openBookings = record({ bookings: needed(converted(list(openBooking), (all) => all.filter(isRecent))) });

interface IOpenBookings {
  bookings: readonly IOpenBooking[];
}

/**
 * Consultations that may have been paid, and of which the doctor hasn't heard: that is up to the app. They outlast the
 * run and a log-out, and are settled only under the login that made them.
 */
const useOpenBookings = create<IOpenBookings>()(
  persist((): IOpenBookings => ({ bookings: [] }), {
    name: LOCAL_STORAGE_KEYS.UNTOLD_BOOKINGS,
    storage: lastingStorage(openBookings),
  }),
);

const change = (next: (bookings: readonly IOpenBooking[]) => readonly IOpenBooking[]) =>
  void useOpenBookings.setState(({ bookings }) => ({ bookings: next(bookings) }));

export function ownBookings(): readonly IOpenBooking[] {
  const { id, isLoggedIn } = useRawUserStore.getState().user;
  return isLoggedIn ? useOpenBookings.getState().bookings.filter(({ customerId }) => customerId === String(id)) : [];
}

/** Looked up anew after every wait: the customer may have left. */
export const findOpen = (key: string): IOpenBooking | undefined => ownBookings().find((it) => it.key === key);

/** Returns its key. */
export function keepBooking(whom: Pick<IOpenBooking, 'doctorId' | 'patientId'>): string {
  const key = uuid.v4();
  const customerId = String(useRawUserStore.getState().user.id);
  const { doctorId, patientId } = whom;
  change((bookings) => [...bookings, { key, customerId, doctorId, patientId, askedAt: Date.now() }]);
  return key;
}

/** The consultations of this run's bookings, also of those that are settled. */
const useMade = create(() => ({ ids: [] as readonly string[] }));

export function noteMade(key: string, made: IBooking): void {
  useMade.setState(({ ids }) => ({ ids: [...ids, String(made.consultationId)] }));
  change((bookings) => bookings.map((it) => (it.key === key ? { ...it, made } : it)));
}

/** Whether it belongs to a booking already, so that an unanswered one has to be another. */
export const isTaken = (consultationId: Id): boolean =>
  useMade.getState().ids.includes(String(consultationId)) ||
  ownBookings().some(({ made }) => made && String(made.consultationId) === String(consultationId));

export const dropBooking = (key: string): void => change((bookings) => bookings.filter((it) => it.key !== key));
