import { pick } from 'es-toolkit';

import { logError } from '@/core/errors/logError';

import type { EventData, ReportedEvent } from '../sinks/eventData';
import { SINK_ORDER, type SinkName, type Sinks } from './sinks';
import type { IAnalyticsDataLayer } from './types';
import { withoutSecrets } from './withoutSecrets';

/** The services that know the customer and take events under any name. */
const PROFILE_SINKS = ['CT', 'MIXPANEL', 'APXOR'] as const;
type ProfileSinkFlags = Partial<Record<(typeof PROFILE_SINKS)[number], boolean>>;

const LOG_CONTEXTS: Partial<Record<SinkName, string>> = {
  CT: 'sendEventToCleverTap',
  MIXPANEL: 'sendEventToMixPanel',
  APXOR: 'sendEventToApxor',
};

/** Starts at once and resolves to whether it worked. A failure, also a late one, reaches no caller and no other service. */
async function attempt(operation: () => unknown, logContext?: string): Promise<boolean> {
  try {
    await operation();
    return true;
  } catch (error) {
    if (logContext) logError(error, { context: logContext });
    return false;
  }
}

/** Features report events here and nowhere else. Nothing fails towards them, and nothing makes them wait. */
export function createHub(sinks: Sinks) {
  // Each write makes a new record: a service that takes its time keeps the one it was handed.
  let dataLayer: IAnalyticsDataLayer = {};

  /** Hands a business event to every service. */
  function triggerAnalyticsEvents<Event extends ReportedEvent>(key: Event, data?: EventData<Event> | null): void {
    const properties = withoutSecrets(data ?? {});
    for (const name of SINK_ORDER) {
      void attempt(() => sinks[name]?.track?.(key, properties, dataLayer), LOG_CONTEXTS[name]);
    }
  }

  /** Records an event that the back end named, with the properties of its kind of widget. */
  function triggerAllAnalyticsEvents(eventName: string, data?: object | null, widgetType = ''): void {
    if (!eventName) return;
    const properties = withoutSecrets(data ?? {});
    for (const name of PROFILE_SINKS) {
      void attempt(() => sinks[name]?.trackAll?.(eventName, properties, widgetType, dataLayer));
    }
  }

  async function record(flags: ProfileSinkFlags, eventName: string, data?: object | null, suffix = ''): Promise<void> {
    const properties = withoutSecrets(data ?? {});
    const chosen = PROFILE_SINKS.filter((name) => flags[name]);
    const outcomes = await Promise.all(
      chosen.map((name) => attempt(() => sinks[name]?.record?.(eventName + suffix, properties, dataLayer))),
    );
    if (outcomes.every(Boolean)) return;
    await attempt(() => sinks.FIREBASE?.track?.('ANALYTICS_ERROR', { event: eventName }, dataLayer));
  }

  function recordOnAllAnalyticsSelective(eventName: string, data?: object | null, flags: ProfileSinkFlags = {}): void {
    void record(flags, eventName, data);
  }

  function recordOnAllAnalytics(eventName: string, data?: object | null): void {
    void record({ CT: true, MIXPANEL: true, APXOR: true }, eventName, data);
  }

  function recordOnAllAnalyticsWebViewSelective(
    eventName: string,
    data?: object | null,
    { CT, MIXPANEL }: Omit<ProfileSinkFlags, 'APXOR'> = {},
  ): void {
    void record({ CT, MIXPANEL }, eventName, data, ' (LUMO)');
  }

  function recordOnAllAnalyticsForWebView(eventName: string, data?: object | null): void {
    recordOnAllAnalyticsWebViewSelective(eventName, data, { CT: true, MIXPANEL: true });
  }

  function pushToDataLayer(fields: IAnalyticsDataLayer): void {
    dataLayer = { ...dataLayer, ...withoutSecrets(fields) };
  }

  /** Also derives from the user whether somebody is logged in and has ordered before. */
  function pushWithoutAttribution(fields: IAnalyticsDataLayer): void {
    pushToDataLayer(fields);
    const { user } = dataLayer;
    pushToDataLayer({
      isLoggedIn: user?.isLoggedIn ?? false,
      isRepeatUser: user?.repeatUser ? 'repeat' : 'new user',
    });
  }

  /** Also tells the services who a pushed user is. */
  function pushAnalyticsEvents(fields: IAnalyticsDataLayer): void {
    const { user } = fields;
    if (user) {
      for (const name of PROFILE_SINKS) void attempt(() => sinks[name]?.attribute?.(user), 'attributeUser');
    }
    pushWithoutAttribution(fields);
  }

  /** Later events know nothing of the customer any more. The campaign is the phone's. */
  function forgetCustomer(): void {
    for (const name of SINK_ORDER) void attempt(() => sinks[name]?.forgetCustomer?.(), 'forgetCustomer');
    dataLayer = pick(dataLayer, ['deepLinkParams', 'routeStep']);
    pushWithoutAttribution({ user: { isLoggedIn: false } });
  }

  return {
    analytics: { push: pushAnalyticsEvents, trigger: triggerAnalyticsEvents },
    forgetCustomer,
    pushAnalyticsEvents,
    pushToDataLayer,
    pushWithoutAttribution,
    recordOnAllAnalytics,
    recordOnAllAnalyticsForWebView,
    recordOnAllAnalyticsSelective,
    recordOnAllAnalyticsWebViewSelective,
    triggerAllAnalyticsEvents,
    triggerAnalyticsEvents,
  };
}
