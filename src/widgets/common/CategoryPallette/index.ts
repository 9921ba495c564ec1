export {
  CategoryPallette as CategoryPalletteContainer,
  CategoryPallette as default,
  type ICategoryPalletteProps,
} from './CategoryPallette';
