import { onAddToCartV2 } from '@/stores/cart';

/** Whether the product gets into the cart is the cart's to tell. */
export function onAddToCart(product: { readonly sku: string }, source: string): void {
  void onAddToCartV2({ product, source, shouldTriggerEvent: true });
}
