import { useRef, useState } from 'react';

import { watchPage } from '@/core/navigation/navigationRef';
import { refetchPageInFront } from '@/session/changes';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { type Answer, fetchQuestion, type IAnswersSoFar, type ISeries, type Question } from './questionRequest';

interface IState {
  assessmentData?: Question;
  isLoading: boolean;
  isError: boolean;
}

/** What was typed only enables the button: a text question posts the code of its one option. */
function codesOf({ input, options }: Question, selection: readonly Answer[]) {
  const chosen = input === 'text' ? options.slice(0, 1) : selection;
  return chosen.map(({ id }) => id);
}

/** The back end leads through the series. Each request carries all answers so far. */
export function useAssessmentQuestions(series: ISeries) {
  const [state, setState] = useState<IState>({ isLoading: true, isError: false });
  /** The answers so far, which start from the first question's `condition`. */
  const recorded = useRef<IAnswersSoFar['selectedAnswers']>(undefined);

  /** Never rejects. */
  async function ask(answers: IAnswersSoFar): Promise<void> {
    setState({ isLoading: true, isError: false });
    const isStillThere = watchPage();
    const assessmentData = await fetchQuestion(series, answers).catch((error) => apiErrorToastAndEvent({ error }));
    // The page that the customer has gone back to may still offer what is done by now, even if no answer has come.
    if (answers.selectedAnswers && !isStillThere()) void refetchPageInFront();
    if (!assessmentData) return setState({ isLoading: false, isError: true });
    recorded.current = answers.selectedAnswers ?? assessmentData.condition;
    setState({ assessmentData, isLoading: false, isError: false });
  }

  function getQuestionData(question: Question, selection: readonly Answer[]): Promise<void> {
    const selectedAnswers = { ...recorded.current, [question.question]: codesOf(question, selection) };
    return ask({ questionNumber: question.questionNumber, selectedAnswers });
  }

  return [state, { getInitialQuestionData: () => ask({}), getQuestionData }] as const;
}
