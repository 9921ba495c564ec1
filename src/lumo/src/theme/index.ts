export { loadBrandFonts } from './brandFonts';
export { getBrandTheme } from './brandTheme';
export { DARK_THEME as RV_DARK_THEME, LIGHT_THEME as RV_LIGHT_THEME } from './brands/ravelle';
export { DARK_THEME as YL_DARK_THEME, LIGHT_THEME as YL_LIGHT_THEME } from './brands/yulani';
export { DARK_THEME as ZV_DARK_THEME, LIGHT_THEME as ZV_LIGHT_THEME } from './brands/zorvan';
export { LUMOThemeContext, LUMOThemeProvider, useTheme } from './LUMOThemeContext';
export * from './sizes';
export { radiusStep, sizeStep, sizeSteps, textVariant } from './readKeys';
export type * from './types';
