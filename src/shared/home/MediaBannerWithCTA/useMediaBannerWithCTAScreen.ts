import { useEventSwitch } from '@/actions';
import { recordOf, textOf } from '@/lumo/src/utils/serverData';
import { DEFAULT_WIDGET, EVENT_MAP, triggerAllAnalyticsEvents } from '@/utils/analytics';

type Fields = Readonly<Record<string, unknown>>;

export interface IBannerAction {
  /** A server action's name. A press on a banner without one is only reported. */
  action?: string;
  actionData?: Fields | null;
}

export interface IBannerAnalytics {
  eventName?: string;
  eventData?: Fields;
  /** The shelf and the page that the banner stands on. */
  category?: string;
  subcategory?: string;
  source?: string;
}

/** Runs what a banner is for, and reports the press without waiting for it. */
export function useMediaBannerWithCTAScreen() {
  const { onEventSwitch } = useEventSwitch();

  /** Only a "POST" to an endpoint has an outcome that callers may want. */
  function onCtaClick({ action, actionData }: IBannerAction, analytics: IBannerAnalytics = {}) {
    const outcome = action ? onEventSwitch(action, recordOf(actionData)) : undefined;
    const { eventName, eventData, category, subcategory, source } = analytics;
    triggerAllAnalyticsEvents(
      textOf(eventName) || EVENT_MAP.CTA_CLICKED,
      {
        category: textOf(category),
        subcategory: textOf(subcategory),
        source: `${textOf(source)} banner`,
        ...recordOf(eventData),
      },
      DEFAULT_WIDGET,
    );
    return action === 'ENDPOINT' && actionData?.endpointType === 'POST' ? outcome : undefined;
  }

  return [{ onCtaClick }] as const;
}
