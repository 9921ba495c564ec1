import { useInfiniteQuery } from '@tanstack/react-query';
import { uniqBy } from 'es-toolkit';

import { PERSONAL } from '@/core/http/queryClient';

import { getQuestionsAnswered } from '../shell/data/questionLists';
import type { QuestionItem } from '../shell/data/questionShapes';

const joinPages = ({ pages }: { pages: readonly (readonly QuestionItem[])[] }) =>
  uniqBy(pages.flat(), ({ id }) => String(id));

/** What an expert has answered, page after page until an empty one. A failure keeps what is there. */
export function useQuestionsAnswered(doctorId: string | number) {
  const { data, isLoading, isError, hasNextPage, fetchNextPage, refetch } = useInfiniteQuery({
    queryKey: ['so', 'answered', String(doctorId)],
    queryFn: async ({ pageParam }) => (await getQuestionsAnswered(doctorId, pageParam)).data.qa,
    initialPageParam: 1,
    getNextPageParam: (questions, _, page) => (questions.length > 0 ? page + 1 : undefined),
    select: joinPages,
    gcTime: 0,
    meta: PERSONAL,
  });
  return {
    questions: data ?? [],
    loading: isLoading,
    /** Not even the first page has come. */
    hasFailed: isError && !data,
    onRefetch: async (): Promise<void> => {
      await refetch();
    },
    /** May be called at every scroll event: a page that is under way isn't asked for again. */
    onLoadMore: (): void => {
      if (hasNextPage) void fetchNextPage({ cancelRefetch: false });
    },
  };
}
