import type { IAnalyticsSink } from './types';

/** Every event reaches the services in this order. */
export const SINK_ORDER = ['CT', 'MIXPANEL', 'APXOR', 'FIREBASE', 'BRANCH', 'ALGOLIA'] as const;
export type SinkName = (typeof SINK_ORDER)[number];
export type Sinks = Readonly<Partial<Record<SinkName, IAnalyticsSink>>>;

export const SINKS: Sinks = {};
