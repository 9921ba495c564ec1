export { Button as ProductCardButton } from './Button';
export {
  type ICardLook,
  type IConcern,
  type IProduct,
  type IProductCardActions,
  type IProductSummary,
  readProducts,
} from './product';
export { type IProductCardProps, ProductCard as default } from './ProductCard';
export { type IProductCardWithWrapperProps, ProductCardWithWrapper } from './ProductCardWithWrapper';
export { useProductButton } from './useProductButton';
