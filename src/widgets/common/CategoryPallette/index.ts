export { CategoryPallette as default, type ICategory, type ICategoryPalletteProps } from './CategoryPallette';
