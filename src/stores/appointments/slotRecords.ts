import { filledText, list, needed, orElse, record, type Shaped, text } from '@/core/shape';

/** `data` is its label, such as "10:00 AM - 10:10 AM". */
const slotItem = record({ id: text, data: needed(filledText) });
export type SlotItem = Shaped<typeof slotItem>;

const slotTime = record({ id: text, time: filledText, data: record({ slots: list(slotItem) }) });
export type SlotTime = Shaped<typeof slotTime>;

/** `id` is its label. */
export const slotDate = record({ id: filledText, text, heading: text, times: orElse(list(slotTime), []) });
export type SlotDate = Shaped<typeof slotDate>;

/** The slots by the labels of their date and their time range, in the order of the answer. */
export type NormalizedSlots = Readonly<Record<string, Readonly<Record<string, readonly SlotItem[]>>>>;

const mapTimes = (times: readonly SlotTime[]) =>
  Object.fromEntries(times.flatMap(({ time, data }) => (time ? [[time, data?.slots ?? []] as const] : [])));

export const mapDates = (dates: readonly SlotDate[] = []): NormalizedSlots =>
  Object.fromEntries(dates.flatMap(({ id, times }) => (id ? [[id, mapTimes(times)] as const] : [])));
