import { useEventSwitch } from '@/actions';
import type { Shaped } from '@/core/shape';
import { DEFAULT_WIDGET, EVENT_MAP, triggerAllAnalyticsEvents } from '@/utils/analytics';

import type { bannerAction, bannerAnalytics } from './shape';

export type IBannerAction = Shaped<typeof bannerAction>;
export type IBannerAnalytics = Shaped<typeof bannerAnalytics>;

/** Runs what a banner is for, and reports the press without waiting for it. */
export function useMediaBannerWithCTAScreen() {
  const { onEventSwitch } = useEventSwitch();

  /** Only a "POST" to an endpoint has an outcome that callers may want. */
  function onCtaClick({ action, actionData }: IBannerAction, analytics: IBannerAnalytics = {}) {
    const outcome = action ? onEventSwitch(action, actionData) : undefined;
    const { eventName, eventData, category = '', subcategory = '', source = '' } = analytics;
    triggerAllAnalyticsEvents(
      eventName || EVENT_MAP.CTA_CLICKED,
      { category, subcategory, source: `${source} banner`, ...eventData },
      DEFAULT_WIDGET,
    );
    return action === 'ENDPOINT' && actionData?.endpointType === 'POST' ? outcome : undefined;
  }

  return [{ onCtaClick }] as const;
}
