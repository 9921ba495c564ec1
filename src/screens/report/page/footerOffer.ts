import { isEmptyObject } from 'es-toolkit';

import type { StickyFooterData } from '../report-widgets/shapes';

interface IFooterOffer {
  nudge?: string;
  control?: 'swipe' | 'claim-button' | 'proceed';
  label?: string;
}

/** A kit discount is claimed first; without one the way to the plan is open at once, if the plan names it. */
export function footerOffer(data: StickyFooterData, discountClaimed: boolean): IFooterOffer {
  const { enableKitting, kitDiscountData: kit, primaryAction: { nudge, primaryCta } = {} } = data;
  const proceed = primaryCta && ({ control: 'proceed', label: primaryCta.label } as const);
  if (!enableKitting || !kit || isEmptyObject(kit)) return { nudge, ...(primaryCta?.label && proceed) };
  if (discountClaimed) return { ...proceed };

  const { useStaticButton, staticButtonLabel, label } = kit.swipeButtonData ?? {};
  return useStaticButton && staticButtonLabel
    ? { control: 'claim-button', label: staticButtonLabel, nudge: kit.nudge }
    : { control: 'swipe', label, nudge: kit.nudge };
}
