import {
  APPLY_DISCOUNT_COUPON,
  APPLY_DISCOUNT_WALLET,
  CART_UPDATE_ACTION,
  onCouponDiscount,
  onMultiUpdateCartV2,
  useCartStore,
} from '@/stores/cart';
import { analytics, EVENT_MAP } from '@/utils/analytics';

// What the controls of both layouts do. They ask the store, since a second press comes before the next drawing.

const { getState: store } = useCartStore;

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

export const handleIncentiveButtonClicked = (label: string, code: string): void =>
  analytics.trigger(EVENT_MAP.INCENTIVE_CLICKED, { cta: label, coupon_code: code });

export const onMilestoneUnlocked = (tier: object): void => analytics.trigger(EVENT_MAP.CART_MILESTONE_UNLOCKED, tier);
