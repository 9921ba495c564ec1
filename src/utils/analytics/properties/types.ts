import type { EventKey } from '../events';
import type { IAnalyticsDataLayer } from '../hub/types';

/** The names and values that the services receive. Reports are built on them, letter for letter. */
export type Properties = Record<string, unknown>;

/**
 * Makes an event's properties of what the feature hands in and of the context. It changes neither and never fails.
 * Its data type is also what callers of the event must hand in.
 */
export type PropertyBuilder<Data extends object> = (data: Data, dataLayer: IAnalyticsDataLayer) => Properties;

/** From event key to builder. A table written with `satisfies PropertyBuilders` keeps each builder's own data type. */
export type PropertyBuilders = Partial<Record<EventKey, PropertyBuilder<never>>>;
