import { useQuery, useQueryClient } from '@tanstack/react-query';

import { encoded } from '@/config/apiUrl';
import { PERSONAL } from '@/core/http/queryClient';
import { record, type Shaped, text } from '@/core/shape';

import { QUESTION_LISTS } from './questionLists';
import { questionPage } from './questionShapes';
import { getSO, postSO, required, toLoadError } from './soClient';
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

export function useAskNewQuestion({ onSuccess, onFailure }: IOutcomes<Shaped<typeof askedQuestion>>) {
  const client = useQueryClient();
  return useSubmission(
    async (values: object) => {
      const { data } = await postSO('so/questions', values);
      void client.invalidateQueries({ queryKey: QUESTION_LISTS });
      return askedQuestion(data) ?? {};
    },
    onSuccess,
    onFailure,
  );
}
