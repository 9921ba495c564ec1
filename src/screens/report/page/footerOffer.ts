import { isEmptyObject } from 'es-toolkit';

import type { StickyFooterData } from '../report-widgets/shapes';

interface IFooterOffer {
  control: 'swipe' | 'claim-button' | 'proceed';
  label: string;
  nudge?: string;
}

/** A kit discount is claimed first; without one the way to the plan is open at once. */
export function footerOffer(data: StickyFooterData, discountClaimed: boolean): IFooterOffer {
  const { enableKitting, kitDiscountData: kit, primaryAction } = data;
  const proceed = { control: 'proceed', label: primaryAction?.primaryCta?.label ?? '' } as const;
  if (!enableKitting || !kit || isEmptyObject(kit)) return { ...proceed, nudge: primaryAction?.nudge };
  if (discountClaimed) return proceed;

  const { useStaticButton, staticButtonLabel, label = '' } = kit.swipeButtonData ?? {};
  return useStaticButton && staticButtonLabel
    ? { control: 'claim-button', label: staticButtonLabel, nudge: kit.nudge }
    : { control: 'swipe', label, nudge: kit.nudge };
}
