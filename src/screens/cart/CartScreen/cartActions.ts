import {
  APPLY_DISCOUNT_COUPON,
  APPLY_DISCOUNT_WALLET,
  CART_UPDATE_ACTION,
  onAddToCartV2,
  onCouponDiscount,
  onMultiUpdateCartV2,
  updateCartItem,
  useCartStore,
} from '@/stores/cart';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import type { IQuantityStep } from '../lines/types';

// What the controls of both layouts do. They ask the store, since a second press comes before the next drawing.

const { getState: store } = useCartStore;

export function onCartUpdateProduct({ product, action }: IQuantityStep): void {
  if (!store().isCartUpdating) void updateCartItem({ product, action });
}

export function onAddToCart(addition: { product: { sku: string }; isMiniCart?: boolean; source?: string }): void {
  if (store().isCartUpdating) return;
  void onAddToCartV2({ ...addition, source: addition.source || 'Cart', shouldTriggerEvent: true });
}

export function removeBuildYourOwnKitProducts(): void {
  const { cart, isCartUpdating } = store();
  if (isCartUpdating) return;
  const lines = cart.byokProducts?.products ?? [];
  void onMultiUpdateCartV2({
    items: lines.map(({ item }) => ({ action: CART_UPDATE_ACTION, quantity: 0, product: item })),
  });
}

export function handleCouponDiscount(isApply: boolean, code: string): void {
  if (!store().isDiscountBeingUpdated) void onCouponDiscount(APPLY_DISCOUNT_COUPON, isApply, code);
}

export function onWalletToggle(isApply: boolean, points: string): void {
  if (!store().isDiscountBeingUpdated) void onCouponDiscount(APPLY_DISCOUNT_WALLET, isApply, points);
}

export const onApplyDiscountClick = (report: { coupon: string; coupon_applied?: boolean; section: string }): void =>
  analytics.trigger(EVENT_MAP.APPLY_DISCOUNT_CLICKED, report);

export const handleIncentiveButtonClicked = (label: string, code: string): void =>
  analytics.trigger(EVENT_MAP.INCENTIVE_CLICKED, { cta: label, coupon_code: code });

export const onMilestoneUnlocked = (tier: object): void => analytics.trigger(EVENT_MAP.CART_MILESTONE_UNLOCKED, tier);
