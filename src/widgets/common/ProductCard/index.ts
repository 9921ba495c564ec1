export { Button as ProductCardButton } from './Button';
export { type ICardLook, type IProduct, type IProductCardActions, type IProductSummary, readProducts } from './product';
export { type IProductCardProps, ProductCard as default } from './ProductCard';
export { ProductCardWithWrapper } from './ProductCardWithWrapper';
export { useProductButton } from './useProductButton';
