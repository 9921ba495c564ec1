/*
 * Holds the logic of the self-assessment home page: it loads the page, reports views and starts,
 * and follows the start link on a press or, when asked to skip, by itself. Both ways share one
 * function for the link, but only the press reports a start.
 */
import { useIsFocused } from '@react-navigation/native';
import isEmpty from 'es-toolkit/compat/isEmpty';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useEventSwitch } from '@/actions';
import { EVENT_MAP, triggerAnalyticsEvents } from '@/utils/analytics';

import { useSelfAssessmentPage } from './selfAssessmentPage';

const useSelfAssessmentHomeTracking = () => ({ selfAssessmenttracking: triggerAnalyticsEvents });

export function useSelfAssessmentHomePage({ fromScreen = '', skipHome = false }) {
  const { data: page = null, isError, isFetching, refetch } = useSelfAssessmentPage();
  const { onEventSwitch } = useEventSwitch();
  const { selfAssessmenttracking } = useSelfAssessmentHomeTracking();
  const isFocused = useIsFocused();
  // A ref, because the mark must outlast renders and focus changes without causing a render.
  const hasSkipped = useRef(false);

  function followStartLink() {
    const { action = '', appNavigationData } = page?.sections?.startButton?.cta?.link ?? {};
    void onEventSwitch(action, appNavigationData);
  }

  function onCTAClick() {
    followStartLink();
    selfAssessmenttracking(EVENT_MAP.FORM_STARTED, { Page: fromScreen });
  }

  const reportView = useEffectEvent(() => selfAssessmenttracking(EVENT_MAP.FORM_VIEWED, { Page: fromScreen }));
  // Runs at the opening and whenever the page changes, so a page that arrives after the opening
  // makes two views.
  useEffect(() => reportView(), [page]);

  const skip = useEffectEvent(() => {
    if (!hasSkipped.current) followStartLink();
    hasSkipped.current = true;
  });
  // A page that comes late must not open the form over a screen that the customer has gone on to.
  const canSkip = skipHome && isFocused && !isEmpty(page);
  // Coming back to this screen makes canSkip true again and runs this once more; the ref then
  // stops a second skip.
  useEffect(() => {
    if (canSkip) skip();
  }, [canSkip]);

  // A retry under way hides the failure, which returns if the retry fails too.
  const state = { selfAssessmentScreenData: page ?? {}, hasFailed: isError && !isFetching };
  return [state, { onCTAClick, retry: () => void refetch() }] as const;
}
