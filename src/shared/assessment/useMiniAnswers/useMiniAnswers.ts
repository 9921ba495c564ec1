import { isNotNil } from 'es-toolkit';
import { useRef, useState } from 'react';

import type { IMAOption } from '@/shared/assessment/MACheckBoxItem';
import type { FormQuestionsResult } from '@/stores/form-questions';

export type Selection = readonly IMAOption[];

/** What the customer of a mini assessment has selected for the question on show, and has answered before. */
export function useMiniAnswers([form, engine]: FormQuestionsResult) {
  const [selectedIdsList, setSelectedIdsList] = useState<Selection>([]);
  const given = useRef<readonly Record<string, Selection>[]>([]);
  const { question = '' } = form.currentQuestion;

  const withQuestion = (selection: Selection) => selection.map((option) => ({ ...option, question }));

  function select(selection: Selection): void {
    setSelectedIdsList(selection);
    engine.setAnswerToCurrentQuestion(selection);
  }

  /** `onSend` hears of the answer before its request. Resolves to false when the question has to be answered again. */
  async function send(selection: Selection, onSend: (answer: Selection) => void): Promise<boolean> {
    const isBusy = !engine.updateRequestBody(selection.map(({ id }) => id).filter(isNotNil));
    if (isBusy) return true;
    const earlier = given.current;
    const answer = withQuestion(selection);
    given.current = [...earlier, { [question]: answer }];
    onSend(answer);
    // Before the request: the next question brings a selection of its own.
    setSelectedIdsList([]);
    const isSent = await engine.getFormQuestionData();
    if (!isSent) given.current = earlier;
    return isSent;
  }

  function takeBack(): void {
    engine.resetPreviousAnswer();
    given.current = given.current.slice(0, -1);
    setSelectedIdsList([]);
  }

  return {
    selectedIdsList,
    select,
    send,
    takeBack,
    /** For events. */
    describe: () => ({ selectedOptions: withQuestion(selectedIdsList), previousAnswers: given.current }),
    /** The report tells of it: by then nothing is selected any more. */
    last: (): Selection => Object.values(given.current.at(-1) ?? {}).flat(),
  };
}
