import type { ICountDownTime } from './useCountDown';

type Unit = keyof ICountDownTime;

/** The units worth showing. A long count-down can do without its smaller ones (`hideSeconds`). */
export function shownUnits(time: ICountDownTime, hideSeconds: boolean): Unit[] {
  const [hasDays, hasHours, hasMinutes] = [time.days, time.hours, time.minutes].map((part) => Number(part) > 0);
  if (hideSeconds && hasDays) return ['days', 'hours'];
  const units: [Unit, boolean | undefined][] = [
    ['days', hasDays],
    ['hours', hasDays || hasHours],
    ['minutes', hasHours || hasMinutes],
    ['seconds', !(hideSeconds && hasHours)],
  ];
  return units.filter(([, isShown]) => isShown).map(([unit]) => unit);
}
