import { useEffect } from 'react';

import { useUtmExperimentsBoot } from '@/screens/product/utm-experiments';
import { watchCrashIdentity, watchUserAttributes } from '@/session/user-attributes';

import { useContactSyncAttribution } from './useContactSyncAttribution';

/** What runs beside the screens for as long as the app does. It draws nothing. */
export function Boot() {
  useEffect(watchCrashIdentity, []);
  useEffect(watchUserAttributes, []);
  useUtmExperimentsBoot();
  useContactSyncAttribution();
  return null;
}
