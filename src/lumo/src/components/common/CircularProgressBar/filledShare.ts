/** How much of a ring to fill, from 0 to 1. Nothing of nothing is nothing. */
export function filledShare(value: number, maxValue: number): number {
  const share = value / maxValue;
  return share > 0 ? Math.min(share, 1) : 0;
}
