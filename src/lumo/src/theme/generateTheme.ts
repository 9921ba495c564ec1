import { mapValues } from 'es-toolkit';

import type { Breakpoint, ITheme } from './types';

/** Each flag is true in windows narrower than this. */
const WINDOW_CLASSES: Record<Exclude<Breakpoint, 'tMedium'>, number> = {
  isExtraSmall: 330,
  tSmall: 360,
  isSmall: 360,
  isMedium: 768,
  tLarge: 1024,
  isLarge: 1024,
  tXL: 1280,
  isXL: 1280,
  isDoubleXL: 1536,
};

export interface IThemeOverride {
  /** Absent leaves the brand's own line heights. */
  lineHeightMultiplier?: number;
}

interface Input {
  theme: ITheme;
  windowWidth: number;
  windowHeight: number;
  overrides?: IThemeOverride;
}

/** The live theme: a brand's theme for the window as it is, and for scripts that need taller lines. */
export function generateTheme({ theme, windowWidth, windowHeight, overrides = {} }: Input): ITheme {
  const { TYPOGRAPHY } = theme.DLS;
  const multiplier = overrides.lineHeightMultiplier;
  const VARIANTS = multiplier
    ? mapValues(TYPOGRAPHY.VARIANTS, (style) => ({ ...style, lineHeight: style.fontSize * multiplier }))
    : TYPOGRAPHY.VARIANTS;
  return {
    DLS: { ...theme.DLS, TYPOGRAPHY: { ...TYPOGRAPHY, VARIANTS } },
    DIMENSION: { window: { width: windowWidth, height: windowHeight } },
    BREAKPOINT: {
      ...mapValues(WINDOW_CLASSES, (width) => windowWidth < width),
      // Where the bars are lower: in small windows, and on tablets.
      tMedium: windowWidth < WINDOW_CLASSES.tSmall || windowWidth >= WINDOW_CLASSES.isMedium,
    },
  };
}
