/*
 * Reads one question with its answers, posts an answer to it and asks new questions. Both posts
 * run through `useSubmission`, which holds back a second press. A posted answer marks that
 * question's entry as stale, a new question the lists under QUESTION_LISTS.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { isEqual, noop } from 'es-toolkit';
import { useRef } from 'react';

import { encoded } from '@/config/apiUrl';
import { postResource } from '@/core/http';
import { PERSONAL } from '@/core/http/queryClient';
import { record, type Shaped, text } from '@/core/shape';
import { change, LOOK_UP } from '@/session/changes';

import { QUESTION_LISTS } from './questionLists';
import { questionPage, questionsPage } from './questionShapes';
import { getSO, postSO, required, soUrl, toLoadError } from './soClient';
import { useSubmission } from './useSubmission';

type Id = string | number;

/**
 * As a string, 5 and "5" share one entry, so a posted answer refreshes the page whichever type its
 * screen passed.
 */
const questionKey = (id: Id) => ['so', 'question', String(id)];

/** Asks nothing for the id "". */
export function useQuestionWithAnswerData({ id }: { id: Id }) {
  const { data, isLoading, error } = useQuery({
    queryKey: questionKey(id),
    queryFn: async () => required(questionPage((await getSO(`so/questions/${encoded(id)}`)).data)),
    enabled: id !== '',
    gcTime: 0,
    meta: PERSONAL,
  });
  return [{ data, isLoading, error: toLoadError(error) }] as const;
}

export function useNewAnswer(questionId: Id) {
  const client = useQueryClient();
  return useSubmission(async ({ body }: { body: string }) => {
    await postSO(`so/questions/${encoded(questionId)}/answers`, { body });
    void client.invalidateQueries({ queryKey: questionKey(questionId) });
  });
}

export const askedQuestion = record({ title: text, category: text });
const writtenQuestion = record({ ...askedQuestion.fields, questionBody: text });

/** Posted again after a lost answer, a question would stand there twice. */
async function isAskedByNow(values: object): Promise<boolean> {
  const { questions } = required(questionsPage((await getSO('so/questions/mine', { page: 1 }, LOOK_UP)).data));
  // Both sides are cut to title, category and questionBody first, so an id or a count on the
  // listed question can't spoil the match.
  return questions.some((question) => isEqual(writtenQuestion(question), writtenQuestion(values)));
}

export const ASKED =
  'Your Question is shared with our Expert Doctors. You will receive a notification when your question is answered.';

export function useAskNewQuestion(onSuccess: (question: Shaped<typeof askedQuestion>) => void) {
  const client = useQueryClient();
  const isUnsure = useRef(false);

  async function ask(values: object): Promise<Shaped<typeof askedQuestion>> {
    let asked: unknown = values;
    const outcome = await change({
      what: 'question',
      // After a lost outcome the next press looks first. A match gives `{}` in place of a post, so
      // `data` is undefined and `asked` falls back to `values`.
      request: async () =>
        isUnsure.current && (await isAskedByNow(values)) ? {} : postResource(soUrl('so/questions'), values),
      takeIn({ data }) {
        asked = data ?? values;
        return true;
      },
      refetch: noop,
      isMade: () => isAskedByNow(values),
      failureText: () => 'Something went wrong. Please try again after sometime.',
      doneText: ASKED,
    });
    // Kept in a ref to last until the next press; any outcome but 'lost' clears it.
    isUnsure.current = outcome === 'lost';
    // The throw makes the mutation fail, so `onSuccess` isn't called.
    if (outcome !== 'done') throw new Error('The question was not asked.');
    void client.invalidateQueries({ queryKey: QUESTION_LISTS });
    return askedQuestion(asked) ?? {};
  }

  return useSubmission(ask, onSuccess);
}
