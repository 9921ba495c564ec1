import { invert } from 'es-toolkit';

import { EVENT_MAP, type ServiceEvents } from '../events';
import type { IAnalyticsDataLayer, IAnalyticsSink } from '../hub/types';
import { growthProperties, habitProperties } from '../properties/care';
import type { Properties, PropertyBuilder, PropertyBuilders } from '../properties/types';
import { GROWTH_CARD_WIDGET, HABIT_WIDGET } from '../widgetTypes';

/** Sends an event under a name of the service's own. */
type RecordEvent = (eventName: string, properties: Properties, dataLayer: IAnalyticsDataLayer) => unknown;

const KEYS: Partial<Record<string, keyof typeof EVENT_MAP>> = invert(EVENT_MAP);

/** `EventData` made the feature hand in what the builder reads. */
export function findBuilder(builders: PropertyBuilders, event: string): PropertyBuilder<object> | undefined {
  const key = KEYS[event];
  return key && (builders[key] as PropertyBuilder<object> | undefined);
}

/** For events that go out as their feature reported them. */
export const copy: PropertyBuilder<object> = (data) => ({ ...data });

/** Business events: those that the service has a name for. One without a builder of its own goes out unchanged. */
export const trackNamed =
  (names: ServiceEvents, builders: PropertyBuilders, record: RecordEvent): NonNullable<IAnalyticsSink['track']> =>
  (event, data, dataLayer) => {
    const name = names[event];
    if (!name) return undefined;
    const build = findBuilder(builders, event) ?? copy;
    return record(name, build(data, dataLayer), dataLayer);
  };

const WIDGET_BUILDERS: Partial<Record<string, PropertyBuilder<object>>> = {
  [HABIT_WIDGET]: habitProperties,
  [GROWTH_CARD_WIDGET]: growthProperties,
};

/** Events that the back end named for a widget. */
export const trackForWidget =
  (record: RecordEvent): NonNullable<IAnalyticsSink['trackAll']> =>
  (eventName, data, widgetType, dataLayer) => {
    const build = WIDGET_BUILDERS[widgetType] ?? copy;
    return eventName ? record(eventName, build(data, dataLayer), dataLayer) : undefined;
  };
