import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { logError } from '@/core/errors/logError';

import { SO_EVENT_NAMES } from '../shell/analytics/eventNames';
import { trackEvent } from '../shell/analytics/useAnalytics';
import { getExpertById } from '../shell/data/experts';

/** Every screen asks anew, and nothing without an id. */
export function useExpertProfile(doctorId: string | number | undefined) {
  const {
    data: profile,
    error,
    refetch,
  } = useQuery({
    queryKey: ['so', 'expert', String(doctorId)],
    queryFn: doctorId === undefined ? skipToken : async () => (await getExpertById(doctorId)).data.transformedDoctor,
    gcTime: 0,
  });

  useEffect(() => {
    if (error) logError(error);
  }, [error]);

  useEffect(() => {
    if (!profile) return;
    trackEvent(SO_EVENT_NAMES.DOCTOR_VIEWED, {
      doctorId: profile.id,
      doctorName: profile.displayName,
      doctorStatus: profile.status,
      doctorTarriff: profile.tariffAmount,
      doctorRole: profile.role,
      notifyMeEnabled: profile.notifyMeEnabled,
    });
  }, [profile]);

  return { profile, hasFailed: Boolean(error), retry: refetch };
}
