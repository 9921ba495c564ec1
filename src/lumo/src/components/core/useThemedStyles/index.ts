export { type ICoreTheme, useThemedStyles as default } from './useThemedStyles';
