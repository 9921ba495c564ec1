import { createHub } from './createHub';
import { SINKS } from './sinks';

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
