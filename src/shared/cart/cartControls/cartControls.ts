import { isBeingUpdated, onAddToCartV2, updateCartItem, useCartStore } from '@/stores/cart';
import { analytics, EVENT_MAP } from '@/utils/analytics';

// What the controls of every cart do. They ask the store, since a second press comes before the next drawing.

/** A change of another product is no reason to wait: this one follows it. */
const isBusy = ({ sku }: { sku: string }) => isBeingUpdated(sku)(useCartStore.getState());

/** Resolves to whether the cart has changed. */
export async function onCartUpdateProduct(step: {
  product: { sku: string };
  action: 'add' | 'remove';
}): Promise<boolean> {
  return !isBusy(step.product) && updateCartItem({ product: step.product, action: step.action });
}

/** Resolves to whether the cart has changed. */
export async function onAddToCart(addition: {
  product: { sku: string };
  isMiniCart?: boolean;
  source?: string;
}): Promise<boolean> {
  return (
    !isBusy(addition.product) &&
    onAddToCartV2({ ...addition, source: addition.source || 'Cart', shouldTriggerEvent: true })
  );
}

export const onApplyDiscountClick = (report: { coupon: string; coupon_applied?: boolean; section: string }): void =>
  analytics.trigger(EVENT_MAP.APPLY_DISCOUNT_CLICKED, report);
