/*
 * Loads the questions of one short assessment, sends the customer's choices, and ends the step
 * once a final report has arrived. A choice comes in through `onSelectionChange` or `onCtaClick`
 * and goes through `send`, which runs the action attached to the button from within the callback
 * it gives to `answers.send`. The report reaches the same `carryOut` through `complete`, so both
 * kinds of action follow one set of rules. The form state is shared between the question engine
 * and `useMiniAnswers`, which both work on `questions`.
 */
import isEmpty from 'es-toolkit/compat/isEmpty';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { type ActionData, goBack } from '@/actions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { type Selection, useMiniAnswers } from '@/shared/assessment/useMiniAnswers';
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

export function useMiniAssessmentScreen({
  source,
  from,
  autoRedirect,
  rawDetails,
  eventData,
  onComplete,
}: IMiniAssessment) {
  const questions = useFormQuestions({ source, rawDetails });
  const [form, engine] = questions;
  const answers = useMiniAnswers(questions);
  const { runStepActions } = useStepActions();
  const [hasGoneBack, setHasGoneBack] = useState(false);
  // Set at the first completion and never reset, so a report that goes away and comes back doesn't
  // complete the step twice. Nothing is drawn from it, hence a ref.
  const hasCompleted = useRef(false);
  const { category } = rawDetails;
  const { buttonCta, finalReport, categoryScore } = form.currentQuestion;

  // A POST runs in place and returns early: neither `onComplete` nor the event below follows it.
  // Without an action only the event is sent, and without an event name not even that.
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
    const isSent = await answers.send(selection, (answer) => {
      carryOut(answer, actionObj, analyticsData);
      setHasGoneBack(false);
    });
    // Where choosing sends, the customer chooses again.
    if (!isSent && !autoRedirect) answers.select(selection);
  }

  function onSelectionChange(selection: Selection) {
    answers.select(selection);
    // An empty selection, as after undoing a choice, isn't sent. `selection` is handed on directly
    // because the list read in this render can still be the one from before `select`.
    if (autoRedirect && selection.length > 0) void send(selection, buttonCta?.actionObj, buttonCta?.analyticsData);
  }

  function handleGoBack() {
    // Coming from the video, two screens are left at once, with no event and no answer taken back.
    if (from === SCREENS.FULLSCREEN_VIDEO) {
      goBack(navigationRef, 2);
      return;
    }
    // Described before `takeBack`, so that the event tells of the question being left.
    const story = { category, ...answers.describe(), from, ...eventData };
    analytics.trigger(EVENT_MAP.MINI_ASSESSMENT_BACK_CLICKED, story);
    answers.takeBack();
    setHasGoneBack(true);
  }

  const load = () => void engine.getInitialFormQuestionData();
  // As an effect event it reads the latest props, while the effect below keeps its empty list and
  // doesn't run again when they change.
  const start = useEffectEvent(() => {
    load();
    analytics.trigger(EVENT_MAP.MINI_ASSESSMENT_VIEWED, { category, from, ...eventData });
  });
  useEffect(() => start(), []);

  const complete = useEffectEvent(() => {
    if (hasCompleted.current || !finalReport) return;
    hasCompleted.current = true;
    const { action, actionData, diagnosisData } = finalReport;
    // Later spreads win: a `formCategory` inside `actionData` would replace `category`, and
    // `categoryScore` beats both others.
    const result = { formCategory: category, ...actionData, ...diagnosisData?.[0], ...categoryScore };
    analytics.trigger(EVENT_MAP.MINI_ASSESSMENT_COMPLETE, { ...result, from, eventData });
    carryOut(answers.last(), { action, actionData: { ...actionData, shouldReplace: true } }, finalReport);
  });
  // Anything but null counts as complete, even `false`, but an empty report `{}` still holds the
  // completion back.
  const hasReport = form.formComplete !== null && !isEmpty(finalReport);
  useEffect(() => {
    if (hasReport) complete();
  }, [hasReport]);

  const state = {
    ...form,
    formComplete: form.formComplete !== null,
    selectedIdsList: answers.selectedIdsList,
    /** The customer is at this question again. Options chosen in advance would carry them off at once. */
    waitsForChoice: autoRedirect && (hasGoneBack || form.hasAnswerFailed),
  };
  const onCtaClick = (actionObj?: IFormAction, analyticsData?: IFormEvent) =>
    void send(answers.selectedIdsList, actionObj, analyticsData);
  return [state, { load, handleGoBack, onCtaClick, onSelectionChange }] as const;
}
