import type { EVENT_MAP, EventKey } from '../events';
import type { APXOR_BUILDERS } from './apxor';
import type { BRANCH_BUILDERS } from './branch';
import type { CLEVER_TAP_BUILDERS } from './cleverTap';
import type { FIREBASE_BUILDERS } from './firebase';
import type { MIX_PANEL_BUILDERS } from './mixpanel';
import type { ISearchData } from './searchInsights';

/** What a table's builder reads of an event. */
type ReadBy<Builders, Key> = Key extends keyof Builders
  ? Builders[Key] extends (data: infer Data, ...rest: never) => unknown
    ? Data
    : unknown
  : unknown;

type DataByKey = {
  [Key in EventKey]: object &
    ReadBy<typeof CLEVER_TAP_BUILDERS, Key> &
    ReadBy<typeof MIX_PANEL_BUILDERS, Key> &
    ReadBy<typeof APXOR_BUILDERS, Key> &
    ReadBy<typeof FIREBASE_BUILDERS, Key> &
    ReadBy<typeof BRANCH_BUILDERS, Key> &
    (Key extends keyof ISearchData ? ISearchData[Key] : unknown);
};

type DataByName = { [Key in EventKey as (typeof EVENT_MAP)[Key]]: DataByKey[Key] } & {
  /** No service has a name for it. */
  futureAppointment: object;
};

/** What features may report. */
export type ReportedEvent = keyof DataByName;

/** What features hand in with an event: the fields that some service reads. An event that none reshapes takes any. */
export type EventData<Event extends ReportedEvent> = DataByName[Event];
