import { DIMENSION, DLS_BORDER_RADIUS, DLS_SIZE, STROKE } from './sizes';
import type { IPalette, ITheme } from './types';
import { createVariants, type IBrandTypography, type VariantSizes } from './typography';

interface Brand {
  typography: IBrandTypography;
  sizes: VariantSizes;
  light: IPalette;
  dark: IPalette;
}

/** A brand's two theme records. They differ in their colours only. */
export function createThemes({ typography, sizes, light, dark }: Brand): { LIGHT_THEME: ITheme; DARK_THEME: ITheme } {
  const LIGHT_THEME: ITheme = {
    DLS: {
      TYPOGRAPHY: { ...typography, VARIANTS: createVariants(typography, sizes) },
      SIZE: DLS_SIZE,
      STATIC_SIZE: DLS_SIZE,
      STROKE,
      BORDER_RADIUS: DLS_BORDER_RADIUS,
      COLOR: light,
    },
    DIMENSION,
    BREAKPOINT: {
      isDoubleXL: false,
      isExtraSmall: false,
      isLarge: false,
      isMedium: false,
      isSmall: false,
      isXL: false,
      tLarge: false,
      tMedium: false,
      tSmall: false,
      tXL: false,
    },
  };
  return { LIGHT_THEME, DARK_THEME: { ...LIGHT_THEME, DLS: { ...LIGHT_THEME.DLS, COLOR: dark } } };
}
