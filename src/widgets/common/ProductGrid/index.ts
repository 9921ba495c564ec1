export { generateStyles as generateGridRowStyles } from './ProductGrid.styles';
export {
  CATALOGUE_GRID,
  type IProductGridActions,
  type IProductGridProps,
  ProductGrid as default,
} from './ProductGrid';
export { useCartProgress } from './useCartProgress';
