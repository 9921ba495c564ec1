import type { DoctorSlotEntry, SlotDate } from '@/stores/appointments';

export const ANY_EXPERT = 'scheduleWithAnyExpert';

/** The ids of a date, of one of its time windows, and of a slot in that. */
export interface ISlotSelection {
  date?: string;
  time?: string;
  slot?: string;
}

export const isDefined = (record?: object): boolean => Object.keys(record ?? {}).length > 0;

/** No id stands for the first entry. */
const getIndex = (list: readonly { id?: string }[], id?: string): number =>
  id ? list.findIndex((entry) => entry.id === id) : 0;

/** What was picked may have been taken since. */
const pickedOrFirst = <Entry extends { id?: string }>(list: readonly Entry[] = [], id?: string): Entry | undefined =>
  list[getIndex(list, id)] ?? list[0];

/** The earlier doctor, where there is one, until the customer picks. */
export function chooseDoctor(entries: readonly DoctorSlotEntry[] = [], pickedId?: string) {
  const [earlier, anyExpert] = entries;
  const doctor = earlier?.id && pickedId !== (anyExpert?.id || ANY_EXPERT) ? earlier : anyExpert;
  const dates = doctor?.selectAvailable?.dates.filter(({ times }) => times.length > 0) ?? [];
  return { doctorId: doctor?.id || ANY_EXPERT, dates };
}

/** Completes what was picked by the first of each row below it. */
export function chooseSlot(dates: readonly SlotDate[], picked: ISlotSelection) {
  const date = pickedOrFirst(dates, picked.date);
  const time = pickedOrFirst(date?.times, picked.time);
  const slots = time?.data?.slots;
  const selection: ISlotSelection = date
    ? { date: date.id ?? '', time: time?.id ?? '', slot: pickedOrFirst(slots, picked.slot)?.id ?? '' }
    : {};
  return { selection, times: date?.times ?? [], slots };
}
