import type { CartProduct } from '@/stores/cart';

/** One more of a product, or one less. */
export interface IQuantityStep {
  product: CartProduct;
  action: 'add' | 'remove';
  isBYOKProduct?: boolean;
}

export interface ILineActions {
  onCartUpdateProduct?: (step: IQuantityStep) => void;
  onProductCardClick?: (product: CartProduct, source?: string) => void;
}
