import { isNotNil } from 'es-toolkit';
import isEmpty from 'es-toolkit/compat/isEmpty';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { type ActionData, goBack } from '@/actions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import type { IMAOption } from '@/shared/assessment/MACheckBoxItem';
import { type FormId, type IFormAction, type IFormEvent, useFormQuestions } from '@/stores/form-questions';
import { analytics, DEFAULT_WIDGET, EVENT_MAP, triggerAllAnalyticsEvents } from '@/utils/analytics';

import { useStepActions } from '../useStepActions';

export interface IClaim {
  formId: FormId | null;
  type: string;
}

/** `extras` go into the bodies of the step's requests. */
export type FinishStep = (extras?: ActionData, form?: { claimForm?: IClaim }) => Promise<void>;

interface IMiniAssessment {
  source: string;
  from: string;
  /** Choosing an option sends it. */
  autoRedirect: boolean;
  rawDetails: { category: string };
  eventData: object;
  onComplete: FinishStep;
}

type Selection = readonly IMAOption[];

export function useMiniAssessmentScreen({
  source,
  from,
  autoRedirect,
  rawDetails,
  eventData,
  onComplete,
}: IMiniAssessment) {
  const [form, engine] = useFormQuestions({ source, rawDetails });
  const { runStepActions } = useStepActions();
  const [selectedIdsList, setSelectedIdsList] = useState<Selection>([]);
  const [hasGoneBack, setHasGoneBack] = useState(false);
  const previousAnswers = useRef<readonly Record<string, Selection>[]>([]);
  const hasCompleted = useRef(false);
  const { category } = rawDetails;
  const { question = '', buttonCta, finalReport, categoryScore } = form.currentQuestion;

  const withQuestion = (selection: Selection) => selection.map((item) => ({ ...item, question }));

  function carryOut(selectedOptions: Selection, { action, actionData }: IFormAction = {}, event: IFormEvent = {}) {
    if (action === 'ENDPOINT' && actionData?.endpointType === 'POST') {
      void runStepActions([{ actionName: action, actionData }]);
      return;
    }
    // Any other action would leave the flow, so it only ends the step.
    if (action) void onComplete({}, { claimForm: { formId: form.formId, type: source } });
    if (!event.eventName) return;
    const properties = { ...event.eventData, selectedOptions, from };
    triggerAllAnalyticsEvents(event.eventName, properties, DEFAULT_WIDGET);
  }

  async function send(selection: Selection, actionObj?: IFormAction, analyticsData?: IFormEvent) {
    if (!engine.updateRequestBody(selection.map(({ id }) => id).filter(isNotNil))) return;
    const earlier = previousAnswers.current;
    const answer = withQuestion(selection);
    previousAnswers.current = [...earlier, { [question]: answer }];
    carryOut(answer, actionObj, analyticsData);
    // Before the request: the next question brings a selection of its own.
    setSelectedIdsList([]);
    setHasGoneBack(false);
    if (await engine.getFormQuestionData()) return;
    previousAnswers.current = earlier;
    // Where choosing sends, the customer chooses again.
    if (!autoRedirect) onSelectionChange(selection);
  }

  function onSelectionChange(selection: Selection) {
    setSelectedIdsList(selection);
    engine.setAnswerToCurrentQuestion(selection);
    if (autoRedirect && selection.length > 0) void send(selection, buttonCta?.actionObj, buttonCta?.analyticsData);
  }

  function handleGoBack() {
    if (from === SCREENS.FULLSCREEN_VIDEO) {
      goBack(navigationRef, 2);
      return;
    }
    engine.resetPreviousAnswer();
    analytics.trigger(EVENT_MAP.MINI_ASSESSMENT_BACK_CLICKED, {
      category,
      selectedOptions: withQuestion(selectedIdsList),
      previousAnswers: previousAnswers.current,
      from,
      ...eventData,
    });
    previousAnswers.current = previousAnswers.current.slice(0, -1);
    setSelectedIdsList([]);
    setHasGoneBack(true);
  }

  const load = () => void engine.getInitialFormQuestionData();
  const start = useEffectEvent(() => {
    load();
    analytics.trigger(EVENT_MAP.MINI_ASSESSMENT_VIEWED, { category, from, ...eventData });
  });
  useEffect(() => start(), []);

  const complete = useEffectEvent(() => {
    if (hasCompleted.current || !finalReport) return;
    hasCompleted.current = true;
    const { action, actionData, diagnosisData } = finalReport;
    const result = { formCategory: category, ...actionData, ...diagnosisData?.[0], ...categoryScore };
    analytics.trigger(EVENT_MAP.MINI_ASSESSMENT_COMPLETE, { ...result, from, eventData });
    // Nothing is selected any more: the report tells of the answer that it follows.
    const lastAnswer = Object.values(previousAnswers.current.at(-1) ?? {}).flat();
    carryOut(lastAnswer, { action, actionData: { ...actionData, shouldReplace: true } }, finalReport);
  });
  const hasReport = form.formComplete !== null && !isEmpty(finalReport);
  useEffect(() => {
    if (hasReport) complete();
  }, [hasReport]);

  const state = {
    ...form,
    formComplete: form.formComplete !== null,
    selectedIdsList,
    /** The customer is at this question again. Options chosen in advance would carry them off at once. */
    waitsForChoice: autoRedirect && (hasGoneBack || form.hasAnswerFailed),
  };
  const onCtaClick = (actionObj?: IFormAction, analyticsData?: IFormEvent) =>
    void send(selectedIdsList, actionObj, analyticsData);
  return [state, { load, handleGoBack, onCtaClick, onSelectionChange }] as const;
}
