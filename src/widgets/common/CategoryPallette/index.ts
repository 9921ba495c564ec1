export { CategoryPallette as default, type ICategoryPalletteProps } from './CategoryPallette';
