export { type ConfiguredCategoryColors, getDLSCategoryColors } from './categoryColors';
export { getThemeOverride, ThemeSetter } from './ThemeSetter';
