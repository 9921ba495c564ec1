import type { EventData, ReportedEvent } from '../sinks/eventData';
import { createHub } from './createHub';
import { SINKS } from './sinks';

export type { ReportedEvent } from '../sinks/eventData';
export type { IAnalyticsUser } from './types';

export const {
  analytics,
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
} = createHub(SINKS);

/** For a feature's table of operations that each report one event. */
export const reporterOf =
  <Event extends ReportedEvent>(event: Event) =>
  (data?: EventData<Event> | null): void =>
    analytics.trigger(event, data);
