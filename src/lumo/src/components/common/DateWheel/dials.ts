/*
 * Translates between a date and the wheels that show it. `wishOf` splits a date into its local
 * parts, and `dateDials` or `timeDials` make wheels of them, each with its entries and the chosen
 * index. After a turn, `wishAt` gives the changed part, the caller merges it into the wish, and
 * `dateOf` makes a real date of that. `dateOf` and `dateDials` share the same upper limits, so the
 * wheels don't end before a date that `dateOf` gives.
 */
import { range } from 'es-toolkit';

import { padZero } from '../../../utils';
import type { PickerItem } from '../DynamicallySelectedPicker';

/** What the customer has turned the wheels to. It may be no date: the 31st stays wished for while February passes by. */
export interface IWish {
  year: number;
  /** From 0. */
  month: number;
  day: number;
  hour: number;
  minute: number;
}

export interface IDial {
  name: string;
  items: readonly PickerItem[];
  index: number;
  /**
   * Gives just the part that this wheel changes; the caller keeps the others.
   */
  wishAt: (index: number) => Partial<IWish>;
}

/**
 * Entry 0 of the year wheel. Dates are expected from this year on, as an earlier one would get a
 * negative index.
 */
const FIRST_YEAR = 1900;
const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
const YEARS_AHEAD = 100;

/**
 * The value is the position in the list, not what is shown: day 1 has the value 0.
 */
const itemsOf = (labels: readonly (string | number)[]) => labels.map((label, value) => ({ label: `${label}`, value }));
const lastYear = (latest?: Date) => latest?.getFullYear() ?? new Date().getFullYear() + YEARS_AHEAD;
/**
 * Both count from 0, so 11 is December. The year has to be capped already.
 */
const lastMonth = (year: number, latest?: Date) => (year === latest?.getFullYear() ? latest.getMonth() : 11);
/**
 * Day 0 of the next month is the last day of this one: `new Date(2020, 2, 0)` is 29 February.
 */
const lastDay = (year: number, month: number, latest?: Date) =>
  year === latest?.getFullYear() && month === latest.getMonth()
    ? latest.getDate()
    : new Date(year, month + 1, 0).getDate();

export const wishOf = (date: Date): IWish => ({
  year: date.getFullYear(),
  month: date.getMonth(),
  day: date.getDate(),
  hour: date.getHours(),
  minute: date.getMinutes(),
});

/** The nearest day that exists and isn't after `latest`. */
export function dateOf(wish: IWish, latest?: Date): Date {
  // The order matters, as each limit depends on the parts capped before it. With 17 May 2024 as
  // the latest, a wish for 31 December 2030 becomes 2024, then May, then the 17th.
  const year = Math.min(wish.year, lastYear(latest));
  const month = Math.min(wish.month, lastMonth(year, latest));
  // The time isn't capped, even on the latest day, and seconds are dropped.
  return new Date(year, month, Math.min(wish.day, lastDay(year, month, latest)), wish.hour, wish.minute);
}

export function dateDials({ year, month, day }: IWish, latest?: Date): IDial[] {
  // `range` leaves out its end, hence the + 1.
  const days = range(1, lastDay(year, month, latest) + 1);
  const months = MONTHS.slice(0, lastMonth(year, latest) + 1);
  const years = range(FIRST_YEAR, lastYear(latest) + 1);
  return [
    { name: 'Day', items: itemsOf(days), index: day - 1, wishAt: (index) => ({ day: index + 1 }) },
    { name: 'Month', items: itemsOf(months), index: month, wishAt: (index) => ({ month: index }) },
    {
      name: 'Year',
      items: itemsOf(years),
      index: year - FIRST_YEAR,
      wishAt: (index) => ({ year: FIRST_YEAR + index }),
    },
  ];
}

export function timeDials({ hour, minute }: IWish, is24Hour: boolean): IDial[] {
  const twoDigits = (count: number) => itemsOf(range(count).map((value) => padZero(value, 2)));
  const minutes: IDial = {
    name: 'Minute',
    items: twoDigits(60),
    index: minute,
    wishAt: (index) => ({ minute: index }),
  };
  if (is24Hour)
    return [{ name: 'Hour', items: twoDigits(24), index: hour, wishAt: (index) => ({ hour: index }) }, minutes];
  // 14:30 gives half 1 and hour 2. Midnight and noon both give hour 0, so 12 stands first on the
  // hour wheel.
  const [half, onClock] = [Math.floor(hour / 12), hour % 12];
  return [
    {
      name: 'Hour',
      items: itemsOf([12, ...range(1, 12)]),
      index: onClock,
      // Entry 0 in the second half is 1 * 12 + 0 = 12, which is noon; in the first half it is
      // midnight.
      wishAt: (index) => ({ hour: half * 12 + index }),
    },
    minutes,
    {
      name: 'AM or PM',
      items: itemsOf(['AM', 'PM']),
      index: half,
      // The hour on the clock stays: 9 AM turned to PM is 1 * 12 + 9 = 21.
      wishAt: (index) => ({ hour: index * 12 + onClock }),
    },
  ];
}
