import { useLayoutEffect, useState } from 'react';
import { useStore } from 'zustand';

import { createFormEngine, type IFormOptions } from './createFormEngine';
import { type FormQuestionInstance, getShouldHideNextButtonFlag } from './step';

const NO_STEP: FormQuestionInstance = {};

/** A form that the back end runs one step at a time. It lives as long as its screen; the operations never change. */
export function useFormQuestions(options: IFormOptions = {}) {
  const [engine] = useState(() => createFormEngine(options));
  useLayoutEffect(() => engine.setOptions(options));
  const { form, selectedIds, isLoading, failure, isReopened } = useStore(engine.store);
  const currentQuestion = form.chatData.at(-1) ?? NO_STEP;

  const state = {
    chatData: form.chatData,
    isLoading,
    formComplete: form.formComplete,
    currentQuestion,
    shouldHideNextButtonAndAutoSubmit: getShouldHideNextButtonFlag(currentQuestion),
    isCurrentQuestionAnswered: !!currentQuestion.answer?.length,
    formQuestionsResponse: form.formQuestionsResponse,
    formId: form.formId,
    selectedAnswers: form.progress.selectedAnswers,
    isNextButtonDisabled: selectedIds.length === 0 && form.formComplete === null,
    selectedIds,
    previousQuestion: form.chatData.at(-2),
    skipAnimationAndResetIndex: form.skipAnimationAndResetIndex,
    /** There is no first step. */
    hasStartFailed: failure === 'start',
    hasAnswerFailed: failure === 'answer' && !isLoading,
    /** Its control must wait for the customer, also where an option is chosen in advance. */
    isReopened,
  };
  return [state, engine.operations] as const;
}

export type FormQuestionsResult = ReturnType<typeof useFormQuestions>;
