export { Button as ProductCardButton, namesForTesters } from './Button';
export type { ICardLook, IProduct, IProductCardActions, IProductSummary } from './product';
export { type IProductCardProps, ProductCard as default } from './ProductCard';
export { ProductCardWithWrapper } from './ProductCardWithWrapper';
export { useProductButton } from './useProductButton';
