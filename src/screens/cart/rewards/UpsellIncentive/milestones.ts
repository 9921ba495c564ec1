import type { IMileStone } from '@/stores/cart';

/** Fills in the first place that holds `key`. Neither text is read as a pattern. */
export const injectDynamicValuesInHTML = (key: string, value: string, html?: string): string | undefined =>
  html ? html.replace(key, () => value) : undefined;

export interface IStanding {
  isAllReached: boolean;
  /** The value that the cart is measured against. */
  target: number;
  /** From 0 to 1. */
  progress: number;
  headline?: string;
  /** The milestone whose coupon the customer has earned. */
  reached?: IMileStone;
}

/** Where a cart of this value stands among the milestones; nowhere when there are none. */
export function standingAmong(mileStones: readonly IMileStone[], subtotal: number): IStanding | undefined {
  const values = mileStones.map(({ mileStoneValue }) => mileStoneValue);
  const next = values.findLastIndex((value) => value <= subtotal) + 1;
  const isAllReached = next === values.length;
  const target = values[isAllReached ? next - 1 : next];
  if (target === undefined) return undefined;

  const position = values.indexOf(target);
  const missing = Math.round(Math.max(0, target - subtotal));
  return {
    isAllReached,
    target,
    progress: target ? Math.min(1, subtotal / target) : 0,
    headline: isAllReached
      ? mileStones.at(-1)?.mileStoneAchievedText
      : injectDynamicValuesInHTML('incentiveValue', `₹${missing}`, mileStones[position]?.mileStoneHeaderText),
    reached: mileStones[isAllReached ? position : position - 1],
  };
}
