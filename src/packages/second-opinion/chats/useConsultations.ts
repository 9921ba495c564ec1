/*
 * Loads a customer's consultations, keeps them as active and closed ones, and hands the list its
 * data and press handlers. Loads start on focus, on a refetch and through `usePageInFront`, and
 * the newest one wins. A rating enters the local lists without waiting for its answer, until the
 * next good load replaces them.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { useCoreContext } from '@/core/coreContext';
import { logError } from '@/core/errors/logError';
import { usePageInFront } from '@/session/changes';
import { whenCustomerLeaves } from '@/session/customer';

import { SO_EVENT_NAMES } from '../shell/analytics/eventNames';
import { trackEvent } from '../shell/analytics/useAnalytics';
import { type ConsultationListItem, getVirtualConsultations } from '../shell/data/consultationList';
import type { SOCta } from '../shell/soCta';
import { useActions } from '../shell/useActions';
import { activeEntryCta, closedEntryCta, ratingCtaFor, withRating } from './entryActions';

interface ILists {
  active: readonly ConsultationListItem[];
  closed: readonly ConsultationListItem[];
}

/**
 * Compared by identity: `lists === NONE` means that nothing was loaded for this customer yet. A
 * loaded list without entries is another object, so a failed refresh after it does not count as a
 * failed list.
 */
const NONE: ILists = { active: [], closed: [] };

function useLists(isActive: boolean) {
  const userId = useCoreContext().user.id;
  const [lists, setLists] = useState(NONE);
  const [isLoading, setIsLoading] = useState(true);
  /** Of the last answer, also while the next one is awaited. */
  const [hasFailed, setHasFailed] = useState(false);
  const latest = useRef(0);

  const load = useCallback(async () => {
    // Loads can overlap. If a refetch raises the counter to 2 while load 1 is under way, the
    // answer to load 1 finds 1 !== 2 and is dropped, even if it comes last.
    const turn = ++latest.current;
    setIsLoading(true);
    const answer = await getVirtualConsultations(userId).catch((error: unknown) => logError(error));
    if (turn !== latest.current) return;
    // Without an answer the former lists stay.
    if (answer) setLists(answer.data.groupedConsultations);
    setHasFailed(!answer);
    setIsLoading(false);
  }, [userId]);

  useFocusEffect(
    useCallback(() => {
      // When `isActive` turns true on a focused screen, the callback changes and the effect runs
      // again, so the load is made up for.
      if (!isActive) return;
      void load();
      trackEvent(SO_EVENT_NAMES.CHATS_VIEWED);
    }, [isActive, load]),
  );

  // A booking whose answer was lost may be found while the list is open.
  usePageInFront(() => isActive && load(), isLoading);

  // As a bottom tab the home stays mounted for the next customer.
  useEffect(() => whenCustomerLeaves(() => setLists(NONE)), []);

  return { lists, setLists, isLoading, hasFailed: hasFailed && lists === NONE, load };
}

export function useConsultations({ isActive }: { isActive: boolean }) {
  const { genericCtaHandler } = useActions();
  const { lists, setLists, isLoading, hasFailed, load } = useLists(isActive);
  const { active, closed } = lists;
  // Presses come by index, and one beyond the list gives undefined, which does nothing.
  const run = (cta: SOCta | undefined): void => cta && genericCtaHandler(cta);

  return {
    loading: isLoading,
    hasFailed,
    activeConsultations: active,
    closedConsultations: closed,
    onRefetch: (): void => void load(),
    onActiveConsultPress: (index: number) => () => run(active[index] && activeEntryCta(active[index])),
    onCompletedConsultPress: (index: number) => () => run(closed[index] && closedEntryCta(closed[index])),
    openFeedback: (index: number) => () => run(closed[index]?.ratingCta?.feedback?.ctaAction),
    handleRatingSelection: (index: number) => (rating: number) => (): void => {
      const entry = closed[index];
      const { ctaAction, rating: before = 0, entryPoint = 'consultList' } = entry?.ratingCta ?? {};
      if (!ctaAction) return;
      const actionType = before > 0 ? 'Updated' : 'Inserted';
      trackEvent(SO_EVENT_NAMES.CONSULTATION_FEEDBACK_RATING, { rating, actionType, entryPoint });
      run(ratingCtaFor(ctaAction, rating));
      // The action has gone out by now; a 0 or an unchanged rating just leaves the lists as they
      // are.
      if (rating === 0 || rating === before) return;
      setLists({ active, closed: closed.map((it) => (it === entry ? withRating(it, rating) : it)) });
    },
  };
}
