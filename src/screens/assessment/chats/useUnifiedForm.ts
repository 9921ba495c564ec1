/*
 * Joins the chat's state and actions with the events that the form's configuration and its steps
 * bring, and returns the props of a chat frame. An answer first fires its step's events, enriched
 * by what the step needs besides, and then goes to the form. Next fires the events again and moves
 * the chat on through pressNext. When the form is complete, the submit events and the claim come
 * first, and then either the form's own actions or the configured page take over.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useAppActions, useEventSwitch } from '@/actions';
import type { IAppAction } from '@/core/actions';
import { anyRecord } from '@/core/shape';
import { checkIsLoggedIn } from '@/session/user';
import type { FormQuestionInstance, IAnswerRecord } from '@/stores/form-questions';
import { analytics } from '@/utils/analytics';

import { type IChat, useChatBox } from '../controller/useChatBox';
import { askForInstantCall, detailOf, isFirstOption, joined, keepLanguage, linkOf, undoneAnswer } from './answers';
import type { IChatFrameProps } from './ChatFrame';
import { isPhotoStep, isSlotStep, pressNext } from './next';
import { chatParams } from './params';
import { useCompletion, useConfiguredEnding } from './useCompletion';

/** An action that fires again keeps its earlier properties: so the event on Next still tells the chosen answer. */
function useAnalyticEvents(formType: string) {
  const { handleAppActions } = useAppActions();
  // Lives as long as the component and is keyed by the action object itself, so an equal action in
  // a new object starts without earlier properties.
  const [earlier] = useState(() => new WeakMap<IAppAction, object>());

  return (actionList: readonly IAppAction[] = [], properties: object = {}): void => {
    const filled = actionList.map((action) => {
      // Later spreads win: new properties over earlier ones, and formType over both. After a
      // language answer has fired with { language: 'Hindi' }, the same action fired by Next with
      // {} still carries that language.
      const eventData = {
        ...(earlier.get(action) ?? anyRecord(action.actionData?.eventData)),
        ...properties,
        formType,
      };
      // Stored under the original action, not under the copy made below, or the next firing
      // wouldn't find it.
      earlier.set(action, eventData);
      return { ...action, actionData: { ...action.actionData, eventData } };
    });
    handleAppActions(filled);
  };
}

/** Does what the step needs besides its answer, and returns what that adds to the step's events. */
function takeSpecialAnswer(chat: IChat, first: IAnswerRecord): object {
  const [{ currentQuestion }, { getCategoryFromAppointmentCategory }] = chat;
  switch (currentQuestion.question) {
    case 'language':
      keepLanguage(chat, first.text ?? '');
      return { language: first.text };
    // The category is translated once and pushed to analytics before the step's own events fire
    // with it.
    case 'category': {
      const category = getCategoryFromAppointmentCategory(first.category);
      analytics.push({ commsDaCategory: { category } });
      return { category };
    }
    // The first option's text is reported as the name; another record's text goes through
    // detailOf.
    case 'user':
      return isFirstOption(first) ? { name: first.text } : detailOf(currentQuestion, first.text);
    // Only the first option asks for the instant call; another one adds nothing to the events.
    case 'book_slot_ia':
      if (!isFirstOption(first)) return {};
      askForInstantCall(chat);
      return { iaSelected: 'Yes' };
    default:
      return {};
  }
}

/** A chat whose steps, events and ending all come from the back end. */
export function useUnifiedForm(params: unknown): IChatFrameProps {
  // Parameters that don't fit the shape count as none, so the defaults hold. What stays in given
  // is rawDetails and waCategory, which go to the chat box.
  const { formType = '', entrypoint = 'Consult', formSource, source = '', ...given } = chatParams(params) ?? {};
  const chat = useChatBox({
    ...given,
    source: formSource || source,
    fetchQuestionsVersion: 'v2',
    uploadImageWithoutScheduleToken: true,
  });
  const [state, actions] = chat;
  const { currentQuestion } = state;
  const events = state.formConfig.analyticEvents ?? {};
  const handleAnalyticEvents = useAnalyticEvents(formType);
  const { onEventSwitch } = useEventSwitch();
  const openConfiguredPage = useConfiguredEnding(state);

  // As an effect event it reads the latest events and entrypoint without making the effect depend
  // on them.
  const reportLoad = useEffectEvent(() => handleAnalyticEvents(events.onLoad, { entrypoint }));
  // Keyed by the list's length: it runs at mount, when the list may still be missing and nothing
  // is sent, and again when the configuration brings one. A new list of the same length doesn't
  // report the load twice.
  useEffect(() => reportLoad(), [events.onLoad?.length]);

  const onEnd = useCompletion(state.formComplete, {
    prepare() {
      handleAnalyticEvents(events.onSubmit, { category: state.appointmentCategory });
      // For a customer who isn't logged in the first entry is plain false, which Promise.all
      // passes through, so only the configuration is waited for.
      return Promise.all([checkIsLoggedIn() && actions.claimForm(), actions.ensureFormConfig()]);
    },
    leave: (own) => (own.length > 0 ? actions.handleFormCompleteActions(own, state.formId) : openConfiguredPage()),
  });

  function onAnswer(records: readonly IAnswerRecord[], stepIndex: number): void {
    const [first = {}] = records;
    // A record that navigates only opens its link: no event is fired and the step stays
    // unanswered.
    if (first.isNavigation) return void onEventSwitch(...linkOf(first));
    // The special properties are spread last, so they win over those of the joined records.
    handleAnalyticEvents(currentQuestion.actions, { ...joined(records), ...takeSpecialAnswer(chat, first) });
    actions.onOptionSelected(records, stepIndex);
  }

  function onNext(): void {
    const { analyticEvent } = currentQuestion;
    const properties =
      analyticEvent && isSlotStep(currentQuestion) ? { slot: state.bsState.bookSlotsPayload.slot } : {};
    // A photo step without an analyticEvent stays silent on Next; another step fires its actions
    // even without one, just without the slot.
    if (analyticEvent || !isPhotoStep(currentQuestion)) handleAnalyticEvents(currentQuestion.actions, properties);
    void pressNext(chat);
  }

  function onUndo(): void {
    // The previous question is read for the event before the reset is asked for.
    handleAnalyticEvents(events.onQuestionUndo, undoneAnswer(state.previousQuestion));
    actions.resetPreviousAnswer();
  }

  return {
    chat,
    nextLabel: currentQuestion.buttonText,
    onAnswer,
    onNext,
    onEnd,
    onUndo,
    onCategoriesViewed: () => handleAnalyticEvents(events.categoryViewed),
    onCommsDaLanguageChanged: (properties) => handleAnalyticEvents(events.languageChanged, properties),
    // Uses the step it is handed, not the current question, and that step's own events instead of
    // the configuration's.
    onPhotoStep: ({ analyticEvents, metadata }: FormQuestionInstance) =>
      handleAnalyticEvents(analyticEvents?.onLoad, metadata?.appointment),
  };
}
