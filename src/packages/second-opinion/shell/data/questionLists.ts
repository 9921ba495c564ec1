import { keepPreviousData, useInfiniteQuery, useQuery, useQueryClient } from '@tanstack/react-query';
import { pickBy, uniqBy } from 'es-toolkit';

import { encoded } from '@/config/apiUrl';
import { useCoreContext } from '@/core/coreContext';
import { PERSONAL } from '@/core/http/queryClient';
import { listOrNull, needed, record, type Shaped } from '@/core/shape';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { type IFeedEntry, questionItem, questionsPage } from './questionShapes';
import { getSO, required, toLoadError } from './soClient';

/** What the keys of the feed and of the customer's own questions begin with. */
export const QUESTION_LISTS = ['so', 'questions'] as const;

const joinPages = ({ pages }: { pages: readonly Shaped<typeof questionsPage>[] }): { questions: IFeedEntry[] } => ({
  // A question asked meanwhile pushes the last one of a page onto the next.
  questions: uniqBy(
    pages.flatMap(({ questions }) => questions),
    (entry) => ('banner' in entry ? entry : String(entry.id)),
  ),
});

const tellFailure = (error: unknown) =>
  apiErrorToastAndEvent({ error, showToast: true, toastMsg: 'Could not load more questions. Please try again.' });

/** A list lives as long as it is shown. Once it holds questions, a failure keeps them and is told in a toast. */
function usePagedQuestions(path: string, filters: Readonly<Record<string, string>>, enabled: boolean) {
  const client = useQueryClient();
  const queryKey = [...QUESTION_LISTS, path, filters];
  const fetchPage = async (page: number) => required(questionsPage((await getSO(path, { ...filters, page })).data));
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => fetchPage(pageParam),
    initialPageParam: 1,
    getNextPageParam: ({ pages }, _, page) => (page < pages ? page + 1 : undefined),
    select: joinPages,
    enabled,
    staleTime: Infinity,
    gcTime: 0,
    // An equal list that was asked for anew is viewed anew.
    structuralSharing: false,
    // Counts leave out the like of whoever asks.
    meta: PERSONAL,
  });
  const { data, isLoading, hasNextPage, fetchNextPage, refetch } = query;

  const actions = {
    fetchNextPage: async (): Promise<void> => {
      const { isFetchNextPageError, error } = await fetchNextPage({ cancelRefetch: false });
      if (isFetchNextPageError) tellFailure(error);
    },
    /** Starts again at the first page, where the library would ask for every page that it holds. */
    refetch: async (): Promise<void> => {
      if (!data) {
        await refetch();
        return;
      }
      try {
        const first = await fetchPage(1);
        // Gone with its screen. Put back, it would be shown at the next visit instead of being asked for.
        if (!client.getQueryState(queryKey)) return;
        await client.cancelQueries({ queryKey, exact: true });
        client.setQueryData(queryKey, { pages: [first], pageParams: [1] });
      } catch (error) {
        apiErrorToastAndEvent({ error, showToast: true, toastMsg: 'Could not refresh. Please try again.' });
      }
    },
  };
  return [{ data, isLoading, error: toLoadError(query.error), hasNextPage }, actions] as const;
}

export const useQuestionsData = (wish: { filters: Readonly<Record<string, string>>; disabled: boolean }) =>
  usePagedQuestions('so/questions', pickBy(wish.filters, Boolean) as Record<string, string>, !wish.disabled);

/** A guest has asked none, and the back end would refuse to say so. */
export const useMyQuestionsData = () => usePagedQuestions('so/questions/mine', {}, Boolean(useCoreContext().user.id));

export const bookmarksAnswer = record({ bookmarks: needed(listOrNull(questionItem)) });

/** The questions with these ids. Without ids nothing is asked; while other ids load, the last list stays. */
export function useBookmark(ids: readonly number[]) {
  const { data, isLoading, error, refetch } = useQuery({
    queryKey: ['so', 'bookmarks', ids],
    queryFn: async () => required(bookmarksAnswer((await getSO('so/bookmarks', { ids: ids.join(',') })).data)),
    enabled: ids.length > 0,
    placeholderData: keepPreviousData,
    gcTime: 0,
    structuralSharing: false,
    meta: PERSONAL,
  });
  return [{ data, isLoading, error: toLoadError(error) }, { refetch }] as const;
}

export const answeredPage = record({ qa: needed(listOrNull(questionItem)) });

/** Pages count from 1, and an empty one is the end. */
export const getQuestionsAnswered = async (doctorId: string | number, page: number) => ({
  data: required(answeredPage((await getSO(`so/experts/${encoded(doctorId)}/questions`, { page })).data)),
});
