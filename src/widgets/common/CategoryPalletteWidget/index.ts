export { CategoryPalletteWidget as default } from './CategoryPalletteWidget';
