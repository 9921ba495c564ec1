import { watchPage } from '@/core/navigation/navigationRef';
import {
  APPLY_DISCOUNT_COUPON,
  APPLY_DISCOUNT_WALLET,
  applyDiscount,
  CART_UPDATE_ACTION,
  onCouponDiscount,
  onMultiUpdateCartV2,
  readDiscountState,
  useCartStore,
} from '@/stores/cart';
import { analytics, EVENT_MAP } from '@/utils/analytics';

// What the controls of both layouts do.

const { getState: store } = useCartStore;

export function removeBuildYourOwnKitProducts(): void {
  const lines = store().cart.byokProducts?.products ?? [];
  void onMultiUpdateCartV2({
    items: lines.map(({ item }) => ({ action: CART_UPDATE_ACTION, quantity: 0, product: item })),
  });
}

export const handleCouponDiscount = (isApply: boolean, code: string): void =>
  void onCouponDiscount(APPLY_DISCOUNT_COUPON, isApply, code);

/** The line under the milestone's chip tells a refusal itself, but only of a code that the cart has kept. */
export function applyMilestoneCoupon(isApply: boolean, code: string): void {
  const isPageInFront = watchPage();
  function showRefusal(): boolean {
    const { coupon, discountStatus } = readDiscountState(store().cart);
    const { type, label } = discountStatus?.coupon ?? {};
    return isPageInFront() && coupon?.value === code && type === 'warning' && !!label;
  }
  void applyDiscount({ isApply, value: code, showRefusal });
}

export const onWalletToggle = (isApply: boolean, points: string): void =>
  void onCouponDiscount(APPLY_DISCOUNT_WALLET, isApply, points);

export const handleIncentiveButtonClicked = (label: string, code: string): void =>
  analytics.trigger(EVENT_MAP.INCENTIVE_CLICKED, { cta: label, coupon_code: code });

export const onMilestoneUnlocked = (tier: object): void => analytics.trigger(EVENT_MAP.CART_MILESTONE_UNLOCKED, tier);
