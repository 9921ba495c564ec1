import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

export const softShadow = ({ DLS: { COLOR } }: ITheme) => ({
  boxShadow: `0 2px 6px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.12)}`,
});

/** Keeps the first and the last card of a row off the screen's edges. */
export const ROW_ENDS = { paddingHorizontal: 10 };
