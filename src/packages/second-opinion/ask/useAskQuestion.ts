import { useState } from 'react';

import { pathTo } from '@/core/navigation/pathTo';
import { SCREENS } from '@/core/navigation/screenNames';
import { toast } from '@/core/toast';

import { useQuestionsAnalytics } from '../shell/analytics/useQuestionsAnalytics';
import { ASKED, useAskNewQuestion } from '../shell/data/question';
import type { SOCta } from '../shell/soCta';
import { getConfig, useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { useActions, useActionsWhileFocused } from '../shell/useActions';
import { useSearch } from './search/useSearch';

const TO_THE_HOME: SOCta = { label: '', action: 'REPLACE_NAV', actionData: pathTo(SCREENS.SECOND_OPINION) };

export function useAskQuestion() {
  const form = useDynamicConfigStore(getConfig)?.forms?.ask;
  const search = useSearch(form);
  const { genericActionHandler } = useActions();
  const { genericCtaHandler } = useActionsWhileFocused();
  const { trackAskQuestionSubmit, trackAutoSuggestionsClicked } = useQuestionsAnalytics();
  const [timesAsked, setTimesAsked] = useState(0);
  const [{ isLoading }, actions] = useAskNewQuestion((question) => {
    setTimesAsked((times) => times + 1);
    trackAskQuestionSubmit(question);
    toast('success', ASKED);
    genericCtaHandler(TO_THE_HOME);
  });
  return {
    fields: form?.fields,
    customActions: { search, genericActionHandler, trackAutoSuggestionsClicked },
    actions,
    isSubmitting: isLoading,
    timesAsked,
  };
}
