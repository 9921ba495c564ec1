import {
  anyRecord,
  anything,
  converted,
  filledText,
  flag,
  list,
  needed,
  orElse,
  record,
  type Shaped,
  table,
  text,
} from '@/core/shape';

/** `data` is its label, such as "10:00 AM-10:10 AM". */
const slotItem = record({ id: text, data: needed(filledText) });
export type SlotItem = Shaped<typeof slotItem>;

const slotTime = record({ id: text, time: filledText, data: record({ slots: list(slotItem) }) });
export type SlotTime = Shaped<typeof slotTime>;

/** `id` is its label. */
export const slotDate = record({ id: filledText, text, heading: text, times: orElse(list(slotTime), []) });
export type SlotDate = Shaped<typeof slotDate>;

const slotDates = list(slotDate);
const secondStep = record({ data: slotDates });

/** The dates stand in the second step of the choice; an earlier doctor's may come without steps. */
const datesOfDoctor = converted(record({ data: anything }), ({ data }) => {
  const inStep = Array.isArray(data) ? secondStep(data[1])?.data : undefined;
  return { dates: inStep ?? slotDates(data)?.filter(({ times }) => times.length > 0) ?? [] };
});

const doctorSlotEntry = record({ id: text, title: text, subtitle: text, selectAvailable: datesOfDoctor });
export type DoctorSlotEntry = Shaped<typeof doctorSlotEntry>;

/** The place tells who is meant, so a misfit keeps its place as an empty record. */
const doctorSlotEntries = converted(anything, (entries) =>
  Array.isArray(entries) ? entries.map((entry): DoctorSlotEntry => doctorSlotEntry(entry) ?? {}) : undefined,
);

export const slotsResponse = record({
  /** First the doctor whom the customer has seen before, then any expert. */
  selectDoctor: record({ title: text, data: doctorSlotEntries }),
  consultInfoBanner: anyRecord,
  /** A doctor can call right now. */
  isIAAvailable: flag,
});
export type SlotsResponse = Shaped<typeof slotsResponse>;

/** The slots by the labels of their date and their time range, in the order of the answer. */
export const normalizedSlots = table(table(list(slotItem)));
export type NormalizedSlots = Shaped<typeof normalizedSlots>;

const mapTimes = (times: readonly SlotTime[]) =>
  Object.fromEntries(times.flatMap(({ time, data }) => (time ? [[time, data?.slots ?? []] as const] : [])));

export const mapDates = (dates: readonly SlotDate[] = []): NormalizedSlots =>
  Object.fromEntries(dates.flatMap(({ id, times }) => (id ? [[id, mapTimes(times)] as const] : [])));

/** The slots of any expert, or with `fromFirstEntry` those of the customer's earlier doctor. */
export const mapSlots = (answer?: SlotsResponse, fromFirstEntry = false): NormalizedSlots =>
  mapDates(answer?.selectDoctor?.data?.[fromFirstEntry ? 0 : 1]?.selectAvailable?.dates);
