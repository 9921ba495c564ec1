import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { usePageInFront } from '@/session/changes';
import { useRawUserStore } from '@/session/user';
import { appointmentFacts } from '@/shared/appointments/ActionCards';
import {
  APPOINTMENT_DETAILS_CONSTANTS,
  type ConsultHomeContent,
  useDaConfig,
  useFetchUserContentByType,
} from '@/stores/appointments';

import { useCommsHomepageTracking } from './useCommsHomepageTracking';

/** The reports know a customer's state by their first card. */
export const stateViewedOf = (content?: ConsultHomeContent): string =>
  content?.actionCards?.[0]?.type ?? 'NO_APPOINTMENT';

function useViewReports(content?: ConsultHomeContent): void {
  const tracking = useCommsHomepageTracking();
  useEffect(() => {
    if (!content) return;
    const cards = content.actionCards ?? [];
    const appointments = cards.filter(({ details }) => details?.appointmentId);
    tracking.onCommsSectionViewed({
      stateViewed: stateViewedOf(content),
      futureAppointment: appointments.some(({ details }) => details?.isFuture),
      pendingAppointment: appointments.some(({ details }) => !details?.isFuture),
      rxExists: cards.some(({ type }) => type === APPOINTMENT_DETAILS_CONSTANTS.VIEW_PRESCRIPTION),
    });
    for (const card of cards) tracking.onCommsConsultStateCard({ type: card.type, ...appointmentFacts(card) });
  }, [content, tracking]);
}

/** Fetches whenever the page comes to the front. A page that names no `version` brings its own cards. */
export function useConsultContent(version?: string) {
  const [{ userContent, isLoading, hasFailed }, { getUserContentByType }] = useFetchUserContentByType();
  const [{ daConfig }, { fetchDAConfig }] = useDaConfig();
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const isInFront = useIsFocused() && isLoggedIn;
  const [tabIsFocusedAndDataRefetched, setIsRefetched] = useState(false);

  async function fetchContent(): Promise<void> {
    void fetchDAConfig();
    if (version) await getUserContentByType({ version });
  }
  const arrive = useEffectEvent(fetchContent);
  useEffect(() => {
    if (!isInFront) return undefined;
    let isStillInFront = true;
    void arrive().then(() => isStillInFront && setIsRefetched(true));
    return () => {
      isStillInFront = false;
      setIsRefetched(false);
    };
  }, [isInFront]);

  useViewReports(userContent);

  const isOutdated = hasFailed && userContent !== undefined;
  async function refetch(): Promise<void> {
    if (version) await getUserContentByType({ version });
  }
  usePageInFront(refetch, { isFetching: isLoading, isOutdated });

  const isFirstLoad = isLoading && !userContent;
  return {
    userContent,
    daConfig,
    isLoading: isFirstLoad,
    isOutdated,
    tabIsFocusedAndDataRefetched,
    retry: (): void => void fetchContent(),
  };
}
