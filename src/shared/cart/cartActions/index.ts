export { onAddToCart, onApplyDiscountClick, onCartUpdateProduct } from './cartActions';
