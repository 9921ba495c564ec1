import { isCartChanging } from '@/stores/cart';

import { type IAwaitedProduct, type IOutOfStockTexts, useNotifyMe } from '../OutOfStock';

interface IProductButton {
  product: IAwaitedProduct & { sku?: string };
  outOfStock?: boolean;
  /** As `useOutOfStockTexts` gives them. */
  texts: Required<IOutOfStockTexts>;
  /** Of a product that can be had. */
  label: string;
  /** Both as `useCartProgress` gives them. */
  isCartUpdating?: boolean;
  updatingItemId?: string;
  onAdd: () => void;
}

/** The button of any product card: asks to be told of what is sold out, and rests while the cart changes. */
export function useProductButton({ product, outOfStock, texts, label, onAdd, ...cart }: IProductButton) {
  const { isCartUpdating = false, updatingItemId } = cart;
  const handleNotifyMe = useNotifyMe(product, texts.outOfStockToastMessage);
  return {
    label: outOfStock ? texts.outOfStockCtaLabel : label,
    // Several products in one step have no SKU, nor may this one.
    isLoading: isCartUpdating && !!product.sku && product.sku === updatingItemId,
    onClick: (): void => {
      if (outOfStock) handleNotifyMe();
      else if (product.sku && !isCartChanging()) onAdd();
    },
  };
}
