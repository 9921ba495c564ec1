import { isEmptyObject } from 'es-toolkit';

import type { StickyFooterData } from '../report-widgets/shapes';

interface IFooterOffer {
  control: 'swipe' | 'claim-button' | 'proceed';
  label: string;
  nudge?: string;
}

/** A kit discount is claimed first; without one the way to the plan is open at once. A plan may have no way on. */
export function footerOffer(data: StickyFooterData, discountClaimed: boolean): IFooterOffer | undefined {
  const { enableKitting, kitDiscountData: kit, primaryAction } = data;
  const wayOn = primaryAction?.primaryCta?.label;
  const proceed = wayOn ? ({ control: 'proceed', label: wayOn } as const) : undefined;
  if (!enableKitting || !kit || isEmptyObject(kit)) return proceed && { ...proceed, nudge: primaryAction?.nudge };
  if (discountClaimed) return proceed;

  const { useStaticButton, staticButtonLabel, label = '' } = kit.swipeButtonData ?? {};
  return useStaticButton && staticButtonLabel
    ? { control: 'claim-button', label: staticButtonLabel, nudge: kit.nudge }
    : { control: 'swipe', label, nudge: kit.nudge };
}
