import { isCartChanging, onAddToCartV2, updateCartItem } from '@/stores/cart';
import { analytics, EVENT_MAP } from '@/utils/analytics';

// What the controls of every cart do.

/** Resolves to whether the cart has changed. */
export async function onCartUpdateProduct(step: {
  product: { sku: string };
  action: 'add' | 'remove';
}): Promise<boolean> {
  return !isCartChanging() && updateCartItem({ product: step.product, action: step.action });
}

/** Resolves to whether the cart has changed. */
export async function onAddToCart(addition: {
  product: { sku: string };
  isMiniCart?: boolean;
  source?: string;
}): Promise<boolean> {
  return (
    !isCartChanging() && onAddToCartV2({ ...addition, source: addition.source || 'Cart', shouldTriggerEvent: true })
  );
}

export const onApplyDiscountClick = (report: { coupon: string; coupon_applied?: boolean; section: string }): void =>
  analytics.trigger(EVENT_MAP.APPLY_DISCOUNT_CLICKED, report);
