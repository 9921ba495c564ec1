import { useLocalisationContext } from '@/lumo/src/localisation';
import { isBeingUpdated, useCartStore } from '@/stores/cart';

import { type IAwaitedProduct, type IOutOfStockTexts, useNotifyMe } from '../OutOfStock';

interface IProductButton {
  product: IAwaitedProduct & { sku?: string };
  outOfStock?: boolean;
  /** As `useOutOfStockTexts` gives them. */
  texts: Required<IOutOfStockTexts>;
  /** Of a product that can be had, where the page words it. */
  label?: string;
  /** Both as `useCartProgress` gives them. */
  isCartUpdating?: boolean;
  updatingItemId?: string;
  onAdd: () => void;
}

/** The button of any product card: asks to be told of what is sold out, and waits while the cart takes in this one. */
export function useProductButton({ product, outOfStock, texts, label, onAdd, ...cart }: IProductButton) {
  const { isCartUpdating = false, updatingItemId } = cart;
  const { PRODUCT_ADD_CART_LABEL } = useLocalisationContext();
  // Behind the change that the page tells of.
  const isWaiting = useCartStore(isBeingUpdated(product.sku));
  const isLoading = isWaiting || (isCartUpdating && !!product.sku && product.sku === updatingItemId);
  const handleNotifyMe = useNotifyMe(product, texts.outOfStockToastMessage);
  return {
    label: outOfStock ? texts.outOfStockCtaLabel : (label ?? PRODUCT_ADD_CART_LABEL),
    isLoading,
    onClick: (): void => {
      if (outOfStock) handleNotifyMe();
      // A second press comes before the next drawing.
      else if (!isLoading && !isBeingUpdated(product.sku)(useCartStore.getState())) onAdd();
    },
  };
}
