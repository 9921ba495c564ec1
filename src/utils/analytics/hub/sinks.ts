import { apxorSink } from '../sinks/apxor';
import { branchSink } from '../sinks/branch';
import { cleverTapSink } from '../sinks/cleverTap';
import { firebaseSink } from '../sinks/firebase';
import { mixpanelSink } from '../sinks/mixpanel';
import { searchInsightsSink } from '../sinks/searchInsights';
import type { IAnalyticsSink } from './types';

/** Every event reaches the services in this order. */
export const SINK_ORDER = ['CT', 'MIXPANEL', 'APXOR', 'FIREBASE', 'BRANCH', 'ALGOLIA'] as const;
export type SinkName = (typeof SINK_ORDER)[number];
export type Sinks = Readonly<Partial<Record<SinkName, IAnalyticsSink>>>;

export const SINKS: Sinks = {
  CT: cleverTapSink,
  MIXPANEL: mixpanelSink,
  APXOR: apxorSink,
  FIREBASE: firebaseSink,
  BRANCH: branchSink,
  ALGOLIA: searchInsightsSink,
};
