import { useEffect } from 'react';

import { watchCrashIdentity, watchUserAttributes } from '@/session/user-attributes';
import { useUtmExperimentsBoot } from '@/stores/utm-experiments';

import { useContactSyncAttribution } from './useContactSyncAttribution';

/** What runs beside the screens for as long as the app does. It draws nothing. */
export function Boot() {
  useEffect(watchCrashIdentity, []);
  useEffect(watchUserAttributes, []);
  useUtmExperimentsBoot();
  useContactSyncAttribution();
  return null;
}
