import { clamp, minBy } from 'es-toolkit';

import type { BottomSheetNudgeData } from '@/stores/overlays/nudgeShape';

/** Room for the handle, a line and the button. */
const LEAST_HEIGHT = 160;
/** A sheet that is let go under this share of its lowest resting place closes. */
const CLOSES_BELOW = 0.7;

export const heightsOf = (snapPoints: BottomSheetNudgeData['snapPoints'], windowHeight: number): number[] =>
  snapPoints.map((point) => {
    const height = typeof point === 'number' ? point : (Number.parseFloat(point) * windowHeight) / 100;
    return clamp(height, LEAST_HEIGHT, windowHeight);
  });

/** Where a sheet settles that is let go at `height`. Nowhere when it is to close. */
export const restingHeight = (heights: readonly number[], height: number): number | undefined =>
  height < Math.min(...heights) * CLOSES_BELOW ? undefined : minBy(heights, (it) => Math.abs(it - height));
