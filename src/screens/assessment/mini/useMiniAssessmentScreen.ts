/*
 * Joins the form engine, the answers, analytics and navigation into one state and a set of
 * handlers for the mini assessment. Mounting starts the form and reports the view. Answers then go
 * out through onCtaClick, whose follow-up action and event run in onClickActionPerform. Once the
 * form is complete with a final report, useCompletion takes over, and its wait for the login
 * counts as loading here.
 */
import isEmpty from 'es-toolkit/compat/isEmpty';
import { useEffect, useEffectEvent } from 'react';

import { useEventSwitch } from '@/actions';
import { getCurrentBrand } from '@/config/brand';
import { SCREENS } from '@/core/navigation/screenNames';
import { useShortWait } from '@/lumo/src/hooks';
import { useGoBack } from '@/navigation/hooks';
import { type Selection, useMiniAnswers } from '@/shared/assessment/useMiniAnswers';
import { type IFormAction, type IFormEvent, useFormQuestions } from '@/stores/form-questions';
import { DEFAULT_WIDGET, EVENT_MAP, triggerAllAnalyticsEvents, triggerAnalyticsEvents } from '@/utils/analytics';

import { useCompletion } from './useCompletion';

interface IMiniAssessment {
  source: string;
  from: string;
  rawDetails: { category: string };
}

export function useMiniAssessmentScreen({ source, from, rawDetails }: IMiniAssessment) {
  const questions = useFormQuestions({ source, rawDetails });
  const [form, engine] = questions;
  const answers = useMiniAnswers(questions);
  const { onEventSwitch } = useEventSwitch();
  const goBack = useGoBack();
  const { category } = rawDetails;
  const { finalReport, categoryScore } = form.currentQuestion;
  // Both are needed: a completed form without a report has no result to show yet.
  const isFinished = form.formComplete !== null && !isEmpty(finalReport);

  const start = () => void engine.getInitialFormQuestionData();
  const open = useEffectEvent(() => {
    start();
    triggerAnalyticsEvents(EVENT_MAP.MINI_ASSESSMENT_VIEWED, { category, from });
  });
  // Runs once per mount; `start` is also returned, and calling that loads the questions without a
  // second view event.
  useEffect(() => open(), []);

  function onClickActionPerform(
    answer: Selection,
    { action, actionData = {} }: IFormAction = {},
    { eventName, eventData }: IFormEvent = {},
  ) {
    // A POST endpoint action goes out as it is and ends here: no source is added and no event is
    // sent.
    if (action === 'ENDPOINT' && actionData.endpointType === 'POST') {
      void onEventSwitch(action, actionData);
      return;
    }
    if (action) void onEventSwitch(action, { ...actionData, source: 'MiniAssessment' });
    if (eventName) triggerAllAnalyticsEvents(eventName, { ...eventData, selectedOptions: answer }, DEFAULT_WIDGET);
  }

  async function onCtaClick(actionObj?: IFormAction, analyticsData?: IFormEvent) {
    // Read before the await, so that a send that fails puts back the picks it was called with.
    const { selectedIdsList, select, send } = answers;
    const isSent = await send(selectedIdsList, (answer) => onClickActionPerform(answer, actionObj, analyticsData));
    if (!isSent) select(selectedIdsList);
  }

  // With one chat entry or none, or a finished form, it leaves the screen. With three entries and
  // no loading it takes back an answer instead. `isLoading` and `isHeld` are declared below, which
  // works because this is called after the hook has run.
  function handleGoBack() {
    if (from === SCREENS.FULLSCREEN_VIDEO) return goBack(from);
    if (form.chatData.length <= 1 || isFinished || (isLoading && !isHeld)) return goBack();
    // There is no question to go back from until the next one is here.
    if (isLoading) return;
    // Sent before takeBack, so the event describes the answers as they were.
    triggerAnalyticsEvents(EVENT_MAP.MINI_ASSESSMENT_BACK_CLICKED, { category, ...answers.describe() });
    answers.takeBack();
  }

  const isWaitingForLogin = useCompletion({
    isFinished,
    // Later spreads win where keys repeat, so categoryScore has the last word.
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
        answers.last(),
        { action: finalReport?.action, actionData: { ...finalReport?.actionData, shouldReplace: true } },
        finalReport,
      ),
  });

  // An empty chat counts as loading until the start is known to have failed.
  const isStarting = form.chatData.length === 0 && !form.hasStartFailed;
  const isLoading = form.isLoading || isStarting || isWaitingForLogin;
  const isHeld = useShortWait(isLoading);
  // The form is spread first, so the wider isLoading and the boolean formComplete replace its own.
  const state = {
    ...form,
    BRAND: getCurrentBrand(),
    isLoading,
    /** Not for long: then the way back shows again. */
    isHeld,
    formComplete: form.formComplete !== null,
    selectedIdsList: answers.selectedIdsList,
  };
  return [state, { start, handleGoBack, onSelectionChange: answers.select, onCtaClick }] as const;
}
