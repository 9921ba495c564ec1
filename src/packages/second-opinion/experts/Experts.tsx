import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useIsAppInFront } from '@/utils/useIsAppInFront';

import { SO_EVENT_NAMES } from '../shell/analytics/eventNames';
import { trackEvent } from '../shell/analytics/useAnalytics';
import { ExpertList } from './ExpertList';
import { expertsParams, useExperts } from './useExperts';

const EXPERTS_REFRESH_INTERVAL = 10_000;

/** The home's tab of experts. It may stay mounted for the whole run, so it asks who is online only while it is seen. */
export function Experts({ isActive, params }: { isActive: boolean; params?: object }) {
  const isFocused = useIsFocused();
  const isInFront = useIsAppInFront();
  const { doctors, loading, onRefetch } = useExperts({
    category: expertsParams(params)?.category,
    isPaused: !(isActive && isFocused && isInFront),
    interval: EXPERTS_REFRESH_INTERVAL,
  });
  useEffect(() => trackEvent(SO_EVENT_NAMES.DOCTORS_VIEWED), []);
  return <ExpertList doctors={doctors} loading={loading} onRefetch={onRefetch} />;
}
