import { sumBy } from 'es-toolkit';

import { type KitProduct, sizeOf } from './kitState';
import type { KitMilestoneTab } from './shape';

/** So that the ring of an empty kit shows where it will start. */
const LEAST_PERCENTAGE = 3;

function priceOf(product: KitProduct): number {
  if ('pricing' in product) return product.pricing.discountedPrice || product.pricing.actualPrice;
  return product.discountedPrice || product.price || 0;
}

/** How far the kit has come towards the size of the tab, and what it costs there. */
export function footerPropsOf(tab: KitMilestoneTab, products: readonly KitProduct[]) {
  const size = Math.max(sizeOf(tab), 1);
  const reached = Math.min(products.length, size);
  const { status, discountText = '', progressBarIcon = '' } = tab.tiers?.[reached] ?? {};
  const { discountPercentage = 0, boxIcon = '', progressBarProps = {}, animationDuration = 3000 } = tab;
  return {
    noOfItems: products.length,
    completedPercentage: (reached / size) * 100 || LEAST_PERCENTAGE,
    tierCompleteText: discountText,
    isButtonDisabled: status !== 'UNLOCKED',
    progressBarIcon,
    discountedPrice: (sumBy(products, priceOf) * (1 - discountPercentage / 100)).toFixed(2),
    boxIcon,
    goToCartLabel: tab.goToCartCtaLabel,
    confettiAnimation: tab.confettiAnimation,
    progressBarProps,
    animationDuration,
  };
}

export type IFooterProps = ReturnType<typeof footerPropsOf>;
