import { useInfiniteQuery } from '@tanstack/react-query';

import { PERSONAL } from '@/core/http/queryClient';

import { getQuestionsAnswered } from '../shell/data/questionLists';

/** What an expert has answered, page after page until an empty one. A failure keeps what is there. */
export function useQuestionsAnswered(doctorId: string | number) {
  const {
    data: pages = [],
    isLoading,
    isError,
    hasNextPage,
    fetchNextPage,
    refetch,
  } = useInfiniteQuery({
    queryKey: ['so', 'answered', String(doctorId)],
    queryFn: async ({ pageParam }) => (await getQuestionsAnswered(doctorId, pageParam)).data.qa,
    initialPageParam: 1,
    getNextPageParam: (questions, _, page) => (questions.length > 0 ? page + 1 : undefined),
    select: ({ pages }) => pages,
    gcTime: 0,
    meta: PERSONAL,
  });
  return {
    /** The page that was loaded last. */
    questions: pages.at(-1) ?? [],
    pages,
    loading: isLoading,
    /** Not even the first page has come. */
    hasFailed: isError && pages.length === 0,
    onRefetch: async (): Promise<void> => {
      await refetch();
    },
    /** May be called at every scroll event: a page that is under way isn't asked for again. */
    onLoadMore: (): void => {
      if (hasNextPage) void fetchNextPage({ cancelRefetch: false });
    },
  };
}
