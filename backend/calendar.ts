import { range } from 'es-toolkit';

/** A date and ten minutes of it, by their labels: "Monday, 05 January 26" and "10:00 AM-10:10 AM". */
export interface Slot {
  date: string;
  slot: string;
}

const DAYS = 7;
const MINUTES_OF_A_SLOT = 10;
const MINUTES_OF_A_RANGE = 30;
/** When the time ranges begin, in minutes of the day. */
const RANGES = [10, 10.5, 11, 11.5, 15, 15.5, 17, 17.5, 19].map((hour) => hour * 60);

const twoDigits = (number: number) => String(number).padStart(2, '0');

function clock(minutes: number): string {
  const hour = Math.floor(minutes / 60) % 24;
  return `${twoDigits(hour % 12 || 12)}:${twoDigits(minutes % 60)} ${hour < 12 ? 'AM' : 'PM'}`;
}

const span = (start: number, length: number) => `${clock(start)}-${clock(start + length)}`;
const minutesOf = (moment: Date) => moment.getHours() * 60 + moment.getMinutes();
const startsWithin = (start: number) => range(start, start + MINUTES_OF_A_RANGE, MINUTES_OF_A_SLOT);

function dayAfter(days: number) {
  const day = new Date();
  day.setDate(day.getDate() + days);
  const say = (part: Intl.DateTimeFormatOptions) => day.toLocaleDateString('en-US', part);
  const text = twoDigits(day.getDate());
  const id = `${say({ weekday: 'long' })}, ${text} ${say({ month: 'long' })} ${say({ year: '2-digit' })}`;
  return { id, text, heading: say({ weekday: 'short' }) };
}

export const slotAfter = (days: number, hour: number): Slot => ({
  date: dayAfter(days).id,
  slot: span(hour * 60, MINUTES_OF_A_SLOT),
});

export const slotFromNow = (): Slot => ({ date: dayAfter(0).id, slot: span(minutesOf(new Date()), MINUTES_OF_A_SLOT) });

export const isSameSlot = (one: Slot, other: Slot): boolean => one.date === other.date && one.slot === other.slot;

/** Of the whole week, from the earliest. */
export const allSlots = (): Slot[] =>
  range(DAYS).flatMap((days) => {
    const date = dayAfter(days).id;
    return RANGES.flatMap(startsWithin).map((start) => ({ date, slot: span(start, MINUTES_OF_A_SLOT) }));
  });

/** The free slots by date and time range, as the app reads them. What has begun or is full is left out. */
export function freeDates(isTaken: (slot: Slot) => boolean) {
  const now = minutesOf(new Date());
  return range(DAYS)
    .map((days) => {
      const day = dayAfter(days);
      const times = RANGES.filter((start) => days > 0 || start > now).map((start) => ({
        id: `t${start}`,
        time: span(start, MINUTES_OF_A_RANGE),
        data: {
          slots: startsWithin(start)
            .map((minutes) => span(minutes, MINUTES_OF_A_SLOT))
            .filter((slot) => !isTaken({ date: day.id, slot }))
            .map((slot) => ({ id: slot, data: slot })),
        },
      }));
      return { ...day, times: times.filter(({ data }) => data.slots.length > 0) };
    })
    .filter(({ times }) => times.length > 0);
}
