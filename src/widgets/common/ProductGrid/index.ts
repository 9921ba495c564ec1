export { generateStyles as generateGridRowStyles } from './ProductGrid.styles';
export { type IProductGridActions, type IProductGridProps, ProductGrid as default } from './ProductGrid';
export { useCartProgress } from './useCartProgress';
