import { useQuery, useQueryClient } from '@tanstack/react-query';
import { isEqual } from 'es-toolkit';
import { useRef } from 'react';

import { encoded } from '@/config/apiUrl';
import { PERSONAL } from '@/core/http/queryClient';
import { record, type Shaped, text } from '@/core/shape';

import { QUESTION_LISTS } from './questionLists';
import { questionPage, questionsPage } from './questionShapes';
import { getSO, wasRefused, postSO, required, toLoadError } from './soClient';
import { type IOutcomes, useSubmission } from './useSubmission';

type Id = string | number;

const questionKey = (id: Id) => ['so', 'question', String(id)];

/** Asks nothing for the id "". */
export function useQuestionWithAnswerData({ id }: { id: Id }) {
  const { data, isLoading, error, refetch } = useQuery({
    queryKey: questionKey(id),
    queryFn: async () => required(questionPage((await getSO(`so/questions/${encoded(id)}`)).data)),
    enabled: id !== '',
    gcTime: 0,
    meta: PERSONAL,
  });
  return [{ data, isLoading, error: toLoadError(error) }, { refetch }] as const;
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
  const { questions } = required(questionsPage((await getSO('so/questions/mine', { page: 1 })).data));
  return questions.some((question) => isEqual(writtenQuestion(question), writtenQuestion(values)));
}

export function useAskNewQuestion({ onSuccess, onFailure }: IOutcomes<Shaped<typeof askedQuestion>>) {
  const client = useQueryClient();
  const isUnsure = useRef(false);

  async function ask(values: object): Promise<unknown> {
    if (isUnsure.current && (await isAskedByNow(values))) return values;
    try {
      return (await postSO('so/questions', values)).data;
    } catch (error) {
      isUnsure.current = !wasRefused(error);
      if (isUnsure.current && (await isAskedByNow(values))) return values;
      throw error;
    }
  }

  return useSubmission(
    async (values: object) => {
      const asked = askedQuestion(await ask(values)) ?? {};
      void client.invalidateQueries({ queryKey: QUESTION_LISTS });
      return asked;
    },
    onSuccess,
    onFailure,
  );
}
