export { getThemeOverride, ThemeSetter } from './ThemeSetter';
