import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useEventSwitch } from '@/actions';
import { logError } from '@/core/errors/logError';
import { useGoBack } from '@/navigation/hooks';
import { DEFAULT_WIDGET, triggerAllAnalyticsEvents } from '@/utils/analytics';

import type { Answer, ISeries, Question } from './questionRequest';
import { useAssessmentQuestions } from './useAssessmentQuestions';

function reportStep({ analytics, submitForm, text: questionText }: Question, [first]: readonly Answer[]): void {
  const { value = '', option = '', text = '' } = first ?? {};
  const answer = { value, option, text, questionText: first ? questionText : '' };
  triggerAllAnalyticsEvents(
    analytics?.eventName ?? '',
    submitForm ? (analytics?.properties ?? {}) : answer,
    DEFAULT_WIDGET,
  );
}

export function useAssessmentQuestionsScreen(series: ISeries) {
  const [state, { getInitialQuestionData, getQuestionData }] = useAssessmentQuestions(series);
  const { assessmentData: question } = state;
  const [selectedId, selectOption] = useState<readonly Answer[]>([]);
  const [typed, setTyped] = useState('');
  const { onEventSwitch } = useEventSwitch();
  const navigation = useNavigation();
  const goBack = useGoBack();

  const start = useEffectEvent(getInitialQuestionData);
  useEffect(() => void start(), []);

  // A second press can come before the skeleton has taken the button's place, or while the screen is leaving.
  const isBusy = useRef(false);
  function onCtaClick(): void {
    if (isBusy.current || !navigation.isFocused()) return;
    isBusy.current = true;
    void submit()
      .catch(logError)
      .finally(() => (isBusy.current = false));
  }

  async function submit(): Promise<unknown> {
    if (!question) return undefined;
    selectOption([]);
    setTyped('');
    reportStep(question, selectedId);
    if (!question.submitForm) return getQuestionData(question, selectedId);
    const { action, actionData = {} } = question.buttonAction ?? {};
    return action && onEventSwitch(action, actionData);
  }

  const canSubmit = question?.submitForm === true || typed !== '' || selectedId.length > 0;
  return [
    { ...state, selectedId, typed, canSubmit },
    { selectOption, setTyped, onCtaClick, handleGoBack: () => goBack() },
  ] as const;
}
