/*
 * Runs the self-assessment and leaves for its report as soon as the form is complete. Answers and
 * undos are tracked here and passed on to the chat, while ChatFrame draws the conversation. The
 * height is the exception: it is reported once, at completion.
 */
import { useEffect } from 'react';

import { useAppActions } from '@/actions';
import type { IScreenProps } from '@/navigation/routeTable';
import type { FormQuestionInstance, IAnswerRecord } from '@/stores/form-questions';

import { useCommsSATracking } from '../controller/tracking';
import { useChatBox } from '../controller/useChatBox';
import { detailOf, isFirstOption, joined, undoneAnswer } from './answers';
import { ChatFrame } from './ChatFrame';
import { chatParams } from './params';
import { useCompletion, useConfiguredEnding } from './useCompletion';

const isHeightStep = ({ uiType }: FormQuestionInstance) => uiType === 'HEIGHT_SELECTION';

/** The self-assessment, which ends in its report. */
export function FormChat({ route }: IScreenProps) {
  const { rawDetails, waCategory } = chatParams(route.params) ?? {};
  const chat = useChatBox({
    source: 'form',
    rawDetails,
    waCategory,
    fetchQuestionsVersion: 'v2',
    uploadImageWithoutScheduleToken: true,
  });
  const [state, actions] = chat;
  const { currentQuestion, formComplete } = state;
  const tracking = useCommsSATracking();
  const { handleAppActions } = useAppActions();
  const openConfiguredPage = useConfiguredEnding(state);

  useEffect(() => tracking.onSelfAssessmentOpen(), [tracking]);

  // The handler this returns is not passed to ChatFrame. Without an onEnd the button is disabled
  // on a finished form, so coming back to it and pressing does not leave again.
  useCompletion(formComplete, {
    prepare() {
      // Takes the newest height step, whose first record holds the final text. Without one,
      // detailOf reports an empty value.
      const height = state.chatData.findLast(isHeightStep)?.answer?.[0]?.text;
      tracking.onSelfAssessmentBasicDetails(detailOf(currentQuestion, height));
      tracking.onSelfAssessmentSubmit(state.appointmentCategory);
      return Promise.all([actions.claimForm(), actions.ensureFormConfig()]);
    },
    // Actions that came with the form win; an empty list opens the configured page.
    leave: (own) => (own.length > 0 ? handleAppActions(own) : openConfiguredPage()),
  });

  // Questions named "user" ask for personal details: option 1 is the name, others go out under
  // their question's message. Height is skipped, because its wheels answer repeatedly while being
  // turned.
  function onAnswer(records: readonly IAnswerRecord[], stepIndex: number): void {
    const { question } = currentQuestion;
    const [first = {}] = records;
    if (question === 'category') {
      tracking.onSelfAssessmentCategorySelected(actions.getCategoryFromAppointmentCategory(first.category));
    } else if (question !== 'user') tracking.onSelfAssessmentQuestion({ question, ...joined(records) });
    else if (isFirstOption(first)) tracking.onSelfAssessmentNameSubmitted(first.text);
    else if (!isHeightStep(currentQuestion))
      tracking.onSelfAssessmentBasicDetails(detailOf(currentQuestion, first.text));
    actions.onOptionSelected(records, stepIndex);
  }

  function onUndo(): void {
    actions.resetPreviousAnswer();
    // Reads the undone answer from this render's state, not from the chat after the reset.
    tracking.onSelfAssessmentQuestionUndo(undoneAnswer(state.previousQuestion));
  }

  return (
    <ChatFrame
      chat={chat}
      nextLabel={formComplete || isHeightStep(currentQuestion) ? 'Submit & View Report' : undefined}
      onAnswer={onAnswer}
      onUndo={onUndo}
      onCategoriesViewed={tracking.onSelfAssessmentCategorySelectionViewed}
    />
  );
}
