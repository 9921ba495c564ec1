import { retry } from 'es-toolkit';
import { create } from 'zustand';

import { logError } from '@/core/errors/logError';
import { identifier, list, needed, openRecord, record, type Shaped } from '@/core/shape';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredJson } from '@/core/storage/readStoredJson';

const untoldBooking = record({
  doctorId: needed(identifier),
  booking: needed(openRecord({ consultationId: identifier })),
});
const untoldBookings = list(untoldBooking);
export type IUntoldBooking = Shaped<typeof untoldBooking>;

/**
 * Kept for each chat user apart, in whose name the doctor is told. They outlast a log-out: the patient still waits for
 * the doctor.
 */
const keyFor = (uid: string) => `${ProtectedStorageAsync.keys.UNTOLD_BOOKINGS}:${uid}`;
/** For about as long as a patient waits for the doctor's answer. */
const PERSISTENCE = { retries: 24, delay: 5000 };

const readAll = async (key: string) => untoldBookings(await readStoredJson(key)) ?? [];
const isSame = (one: IUntoldBooking, other: IUntoldBooking) =>
  one.booking.consultationId === other.booking.consultationId;

/** Stored, because the patient has paid: a doctor who never hears of it lets them wait in vain. */
export async function keepUntold(uid: string, booking: IUntoldBooking): Promise<void> {
  const key = keyFor(uid);
  await ProtectedStorageAsync.setItem(key, [...(await readAll(key)), booking]);
}

async function forgetOne(key: string, told: IUntoldBooking): Promise<void> {
  const rest = (await readAll(key)).filter((it) => !isSame(it, told));
  await (rest.length > 0 ? ProtectedStorageAsync.setItem(key, rest) : ProtectedStorageAsync.removeItem(key));
}

const useTelling = create(() => ({ underWay: [] as readonly IUntoldBooking[] }));

type Tell = (booking: IUntoldBooking) => Promise<unknown>;

async function tellOf(key: string, booking: IUntoldBooking, tell: Tell, mayTell: () => boolean): Promise<void> {
  useTelling.setState(({ underWay }) => ({ underWay: [...underWay, booking] }));
  try {
    await retry(() => tell(booking), { ...PERSISTENCE, shouldRetry: mayTell });
    await forgetOne(key, booking);
  } catch (error) {
    logError(error, { context: 'untoldBookings' });
  } finally {
    useTelling.setState(({ underWay }) => ({ underWay: underWay.filter((it) => it !== booking) }));
  }
}

/** Nobody waits for it. A booking that can't be told of now is kept for the chat user's next login. */
export async function tellOfUntold(uid: string, tell: Tell, mayTell: () => boolean): Promise<void> {
  const key = keyFor(uid);
  const isUnderWay = (it: IUntoldBooking) => useTelling.getState().underWay.some((other) => isSame(it, other));
  const due = (await readAll(key)).filter((it) => !isUnderWay(it));
  for (const booking of due) void tellOf(key, booking, tell, mayTell);
}
