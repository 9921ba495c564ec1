import { isPlainObject } from 'es-toolkit';

import { logError } from '@/core/errors/logError';
import { textOf } from '@/lumo/src/utils/serverData';
import {
  DEFAULT_WIDGET,
  recordOnAllAnalyticsForWebView,
  recordOnAllAnalyticsSelective,
  triggerAllAnalyticsEvents,
} from '@/utils/analytics';

import type { ActionData, IActionTable } from '../actionTable';

const readEvent = ({ eventName, eventData }: ActionData) =>
  [textOf(eventName), isPlainObject(eventData) ? eventData : {}] as const;

/** Reports an event that came as data. One without a name is none. */
export function reportEvent(data: ActionData): void {
  const [eventName, eventData] = readEvent(data);
  triggerAllAnalyticsEvents(eventName, eventData, DEFAULT_WIDGET);
}

function reportSelectively({ CT, MIXPANEL, APXOR, ...data }: ActionData): void {
  const [eventName, eventData] = readEvent(data);
  const services = { CT: CT === true, MIXPANEL: MIXPANEL === true, APXOR: APXOR === true };
  if (eventName) recordOnAllAnalyticsSelective(eventName, eventData, services);
}

function reportForWebPage(data: ActionData): void {
  const [eventName, eventData] = readEvent(data);
  if (eventName) recordOnAllAnalyticsForWebView(eventName, eventData);
}

export const analyticsActions: IActionTable = {
  JS_ERROR: (data) => logError(data, { context: 'JS_ERROR' }),
  TRACK_EVENTS_SELECTIVE: reportSelectively,
  TRIGGER_EVENTS: reportEvent,
  TRIGGER_EVENTS_WEB_VIEW: reportForWebPage,
};
