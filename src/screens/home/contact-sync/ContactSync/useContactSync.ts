import { useQuery } from '@tanstack/react-query';

import { record, text } from '@/core/shape';
import type { IScreenProps } from '@/navigation/routeTable';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { fetchContactSyncPage } from '../contactRequests';

export const params = record({ previousScreen: text });

async function load(previousScreen: string) {
  try {
    return await fetchContactSyncPage(previousScreen);
  } catch (error) {
    apiErrorToastAndEvent({ error });
    throw error;
  }
}

/** The page is fetched once each time the screen is opened: another sync may have found others. */
export function useContactSync({ route }: Pick<IScreenProps, 'route'>) {
  const previousScreen = params(route.params)?.previousScreen ?? '';
  const {
    data: pageData,
    isFetching,
    refetch,
  } = useQuery({
    queryKey: ['contact-sync-page', previousScreen],
    queryFn: () => load(previousScreen),
    staleTime: Infinity,
    gcTime: 0,
  });
  return { pageData, isLoading: isFetching, tryAgain: () => void refetch() };
}
