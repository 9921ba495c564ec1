export { onAddToCart, onApplyDiscountClick, onCartUpdateProduct } from './cartControls';
