import { delay } from 'es-toolkit';
import { create } from 'zustand';

import { logError } from '@/core/errors/logError';
import { readFailure } from '@/core/http';
import { navigationRef } from '@/core/navigation/navigationRef';
import { anyRecord } from '@/core/shape';
import { toast } from '@/core/toast';
import { LOOK_UP, refetchPageInFront } from '@/session/changes';
import { watchCustomer } from '@/session/customer';
import { useRawUserStore } from '@/session/user';
import { fetchChangedWallet } from '@/stores/wallet';

import { getChatUser, initializeCometChat, loginCometChat, sendCustomMessage } from '../session/chatSession';
import { CustomMessages } from '../shell/consultationRecord';
import type { IBooking } from '../shell/data/booking';
import { fetchConfig } from '../shell/data/config';
import { getConsultationById, type Id, type VirtualConsultationRecord } from '../shell/data/consultation';
import { getVirtualConsultations } from '../shell/data/consultationList';
import { SO_ROUTES } from '../shell/routeNames';
import { useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { dropBooking, findOpen, type IOpenBooking, isTaken, noteMade, ownBookings } from './openBookings';

export const BOOKED = 'Your consultation is booked. You find it in your chats.';
const NOT_BOOKED = 'Your consultation was not booked. You can book it again.';

/** Milliseconds. The second is for when the patient, who waits some two minutes for the doctor, has given up. */
const PAUSE = 5000;
const LATER_PAUSE = 30_000;
/** How often the back end says that it has no such consultation before a booking counts as never made. */
const LOOKS = 24;

const isSame = (one: Id | undefined, other: Id | undefined) => one === undefined || String(one) === String(other);

/** Its doctor hasn't answered. A real one may be set up only after the booking. */
const isUnmet = ({ status }: VirtualConsultationRecord) => status === 'CONSULT_INITIATED' || status === 'SETTING_UP';

/**
 * What the back end has made of a booking whose answer was lost. Noted at once, so that no other booking takes it, but
 * not for who has stopped waiting: they couldn't tell the customer.
 */
export async function findMade(
  { key, doctorId, patientId }: Pick<IOpenBooking, 'key' | 'doctorId' | 'patientId'>,
  isAwaited = () => true,
) {
  const { data } = await getVirtualConsultations(useRawUserStore.getState().user.id, LOOK_UP);
  const records = await Promise.all(
    data.groupedConsultations.active.map(async ({ id }) => ({
      ...(await getConsultationById(id, LOOK_UP)).data,
      consultationId: id,
    })),
  );
  const found = records
    .filter((it) => isUnmet(it) && !isTaken(it.consultationId))
    .find((it) => isSame(doctorId, it.doctor_id) && isSame(patientId, it.patient_id));
  if (!found || !isAwaited()) return undefined;
  const made = { consultationId: found.consultationId, doctorId: found.doctor_id, patientId: found.patient_id };
  noteMade(key, made);
  return made;
}

/** The package's screens, whose frame loads the configuration, may all be shut. */
async function startChat(): Promise<void> {
  const { dynamicConfig, setDynamicConfig } = useDynamicConfigStore.getState();
  if (!dynamicConfig) setDynamicConfig(await fetchConfig());
  await initializeCometChat();
}

/** The ids of the consultations whose screens are in the stack. */
function findOpenChats(): readonly string[] {
  const routes = (navigationRef.isReady() && navigationRef.getRootState()?.routes) || [];
  const opened = routes.filter(({ name }) => name === SO_ROUTES.PATIENT_CONSULTATION);
  return opened.map(({ params }) => String(anyRecord(params)?.consultationId));
}

async function findRecord({ consultationId }: IBooking): Promise<VirtualConsultationRecord | undefined> {
  try {
    return (await getConsultationById(consultationId, LOOK_UP)).data;
  } catch (error) {
    if (readFailure(error).status === 404) return undefined;
    throw error;
  }
}

/** Rejects for what another try may mend. */
async function tellDoctor({ key, ...asked }: IOpenBooking, made: IBooking, isJustMade: boolean): Promise<void> {
  const doctorId = made.doctorId ?? asked.doctorId;
  const seen = isJustMade ? undefined : await findRecord(made);
  // By a later try it may have been withdrawn, or have lapsed.
  if (doctorId === undefined || !(isJustMade || (seen && isUnmet(seen)))) return;

  await startChat();
  const consultationId = String(made.consultationId);
  // Its open screen has logged the record's patient in, who has to stay.
  const record = findOpenChats().includes(consultationId) ? (seen ?? (await findRecord(made))) : undefined;
  const loginId = record?.patient_id ?? made.loginId ?? made.patientId ?? asked.patientId;
  if (loginId === undefined) return;
  const isLoggedIn = () => getChatUser()?.uid === String(loginId);
  const wouldBreakOff = !isLoggedIn() && findOpenChats().some((id) => id !== consultationId);
  if (!findOpen(key) || wouldBreakOff) throw new Error('The chat is taken.');
  await loginCometChat(loginId);
  if (!isLoggedIn()) throw new Error('The chat is taken.');
  await sendCustomMessage(doctorId, CustomMessages.CONSULT_INITIATED, made, key);
}

/** Resolves to whether there is nothing left to do. */
async function settle(key: string, isJustMade: boolean): Promise<boolean> {
  const booking = findOpen(key);
  if (!booking) return true;
  let { made } = booking;
  if (!made) {
    made = await findMade(booking);
    if (!made) return false;
    toast('success', BOOKED);
    fetchChangedWallet();
    void refetchPageInFront();
  }
  await tellDoctor(booking, made, isJustMade);
  dropBooking(key);
  return true;
}

interface ISettling {
  key: string;
  isTheirs: () => boolean;
}

const useSettling = create(() => ({ all: [] as readonly ISettling[] }));

async function settleInTime(key: string, isJustMade: boolean): Promise<void> {
  const settling = { key, isTheirs: watchCustomer() };
  useSettling.setState(({ all }) => ({ all: [...all, settling] }));
  for (let looks = 0, failures = 0; settling.isTheirs(); await delay(failures < LOOKS ? PAUSE : LATER_PAUSE)) {
    try {
      if (await settle(key, isJustMade && failures === 0)) break;
      looks += 1;
      if (looks === LOOKS) {
        dropBooking(key);
        toast('warning', NOT_BOOKED);
        break;
      }
    } catch (error) {
      failures += 1;
      if (failures === 1) logError(error, { context: 'settleBookings' });
    }
  }
  useSettling.setState(({ all }) => ({ all: all.filter((it) => it !== settling) }));
}

/**
 * Nobody waits for it. It goes on until the doctors of all this customer's bookings have heard of them. That of the one
 * just made hears of it whatever has become of it.
 */
export function settleBookings(justMade?: string): void {
  const isUnderWay = (key: string) => useSettling.getState().all.some((it) => it.key === key && it.isTheirs());
  for (const { key } of ownBookings()) if (!isUnderWay(key)) void settleInTime(key, key === justMade);
}
