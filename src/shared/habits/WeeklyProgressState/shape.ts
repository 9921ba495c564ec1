import { flag, identifier, list, number, openRecord, record, type Shaped, text } from '@/core/shape';

const day = openRecord({
  id: identifier,
  /** A name of `EState`, in any case. */
  state: text,
  /** From 0 to 100. */
  progress: number,
  day: text,
  date: text,
  /** The selected one. */
  active: flag,
});
export type IProgressDay = Shaped<typeof day>;

export const weeklyProgressStateList = record({ data: list(day) });
