import { retry } from 'es-toolkit';
import { create } from 'zustand';

import { logError } from '@/core/errors/logError';
import { identifier, list, needed, openRecord, record, type Shaped } from '@/core/shape';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredJson } from '@/core/storage/readStoredJson';

const untoldBooking = record({
  /** The chat user in whose name the doctor is told. */
  uid: needed(identifier),
  doctorId: needed(identifier),
  booking: needed(openRecord({ consultationId: identifier })),
});
const untoldBookings = list(untoldBooking);
export type IUntoldBooking = Shaped<typeof untoldBooking>;

const KEY = ProtectedStorageAsync.keys.UNTOLD_BOOKINGS;
/** For about as long as a patient waits for the doctor's answer. */
const PERSISTENCE = { retries: 24, delay: 5000 };

const readAll = async () => untoldBookings(await readStoredJson(KEY)) ?? [];
const isSame = (one: IUntoldBooking, other: IUntoldBooking) =>
  one.booking.consultationId === other.booking.consultationId;

/** Stored, because the patient has paid: a doctor who never hears of it lets them wait in vain. */
export async function keepUntold(booking: IUntoldBooking): Promise<void> {
  await ProtectedStorageAsync.setItem(KEY, [...(await readAll()), booking]);
}

async function forgetOne(told: IUntoldBooking): Promise<void> {
  const rest = (await readAll()).filter((it) => !isSame(it, told));
  await (rest.length > 0 ? ProtectedStorageAsync.setItem(KEY, rest) : ProtectedStorageAsync.removeItem(KEY));
}

const useTelling = create(() => ({ underWay: [] as readonly IUntoldBooking[] }));

async function tellOf(booking: IUntoldBooking, tell: (it: IUntoldBooking) => Promise<unknown>, mayTell: () => boolean) {
  useTelling.setState(({ underWay }) => ({ underWay: [...underWay, booking] }));
  try {
    await retry(() => tell(booking), { ...PERSISTENCE, shouldRetry: mayTell });
    await forgetOne(booking);
  } catch (error) {
    logError(error, { context: 'untoldBookings' });
  } finally {
    useTelling.setState(({ underWay }) => ({ underWay: underWay.filter((it) => it !== booking) }));
  }
}

/** Nobody waits for it. A booking that can't be told of now is kept for the chat user's next login. */
export async function tellOfUntold(
  uid: string,
  tell: (booking: IUntoldBooking) => Promise<unknown>,
  mayTell: () => boolean,
): Promise<void> {
  const isUnderWay = (it: IUntoldBooking) => useTelling.getState().underWay.some((other) => isSame(it, other));
  const due = (await readAll()).filter((it) => String(it.uid) === uid && !isUnderWay(it));
  for (const booking of due) void tellOf(booking, tell, mayTell);
}
