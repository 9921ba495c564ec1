import { isNotNil } from 'es-toolkit';
import isEmpty from 'es-toolkit/compat/isEmpty';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useEventSwitch } from '@/actions';
import { getCurrentBrand } from '@/config/brand';
import { SCREENS } from '@/core/navigation/screenNames';
import { useGoBack } from '@/navigation/hooks';
import type { IMAOption } from '@/shared/assessment/MACheckBoxItem';
import { type IFormAction, type IFormEvent, useFormQuestions } from '@/stores/form-questions';
import { DEFAULT_WIDGET, EVENT_MAP, triggerAllAnalyticsEvents, triggerAnalyticsEvents } from '@/utils/analytics';

import { useCompletion } from './useCompletion';

interface IMiniAssessment {
  source: string;
  from: string;
  rawDetails: { category: string };
}

type Selection = readonly IMAOption[];

export function useMiniAssessmentScreen({ source, from, rawDetails }: IMiniAssessment) {
  const [form, engine] = useFormQuestions({ source, rawDetails });
  const { onEventSwitch } = useEventSwitch();
  const goBack = useGoBack();
  const [selectedIdsList, setSelectedIdsList] = useState<Selection>([]);
  const previousAnswers = useRef<readonly Record<string, Selection>[]>([]);
  const { category } = rawDetails;
  const { question = '', finalReport, categoryScore } = form.currentQuestion;
  const selectedOptions = selectedIdsList.map((option) => ({ ...option, question }));
  const isFinished = form.formComplete !== null && !isEmpty(finalReport);

  const start = () => void engine.getInitialFormQuestionData();
  const open = useEffectEvent(() => {
    start();
    triggerAnalyticsEvents(EVENT_MAP.MINI_ASSESSMENT_VIEWED, { category, from });
  });
  useEffect(() => open(), []);

  function onClickActionPerform(
    answer: Selection,
    { action, actionData = {} }: IFormAction = {},
    { eventName, eventData }: IFormEvent = {},
  ) {
    if (action === 'ENDPOINT' && actionData.endpointType === 'POST') {
      void onEventSwitch(action, actionData);
      return;
    }
    if (action) void onEventSwitch(action, { ...actionData, source: 'MiniAssessment' });
    if (eventName) triggerAllAnalyticsEvents(eventName, { ...eventData, selectedOptions: answer }, DEFAULT_WIDGET);
  }

  function onSelectionChange(selection: Selection) {
    setSelectedIdsList(selection);
    engine.setAnswerToCurrentQuestion(selection);
  }

  async function onCtaClick(actionObj?: IFormAction, analyticsData?: IFormEvent) {
    if (!engine.updateRequestBody(selectedIdsList.map(({ id }) => id).filter(isNotNil))) return;
    const earlier = previousAnswers.current;
    previousAnswers.current = [...earlier, { [question]: selectedOptions }];
    onClickActionPerform(selectedOptions, actionObj, analyticsData);
    // Before the request: the next question brings a selection of its own.
    setSelectedIdsList([]);
    if (await engine.getFormQuestionData()) return;
    previousAnswers.current = earlier;
    onSelectionChange(selectedIdsList);
  }

  function handleGoBack() {
    if (from === SCREENS.FULLSCREEN_VIDEO) return goBack(from);
    if (form.chatData.length <= 1 || isFinished) return goBack();
    engine.resetPreviousAnswer();
    triggerAnalyticsEvents(EVENT_MAP.MINI_ASSESSMENT_BACK_CLICKED, {
      category,
      selectedOptions,
      previousAnswers: previousAnswers.current,
    });
    previousAnswers.current = previousAnswers.current.slice(0, -1);
    setSelectedIdsList([]);
  }

  const isWaitingForLogin = useCompletion({
    isFinished,
    report: () =>
      triggerAnalyticsEvents(EVENT_MAP.MINI_ASSESSMENT_COMPLETE, {
        formCategory: category,
        ...finalReport?.actionData,
        ...finalReport?.diagnosisData?.[0],
        ...categoryScore,
      }),
    claim: () => void engine.claimForm(),
    showResult: () =>
      onClickActionPerform(
        // Nothing is selected any more: the report tells of the answer that it follows.
        Object.values(previousAnswers.current.at(-1) ?? {}).flat(),
        { action: finalReport?.action, actionData: { ...finalReport?.actionData, shouldReplace: true } },
        finalReport,
      ),
  });

  const isStarting = form.chatData.length === 0 && !form.hasStartFailed;
  const state = {
    ...form,
    BRAND: getCurrentBrand(),
    isLoading: form.isLoading || isStarting || isWaitingForLogin,
    formComplete: form.formComplete !== null,
    selectedIdsList,
  };
  return [state, { start, handleGoBack, onSelectionChange, onCtaClick }] as const;
}
