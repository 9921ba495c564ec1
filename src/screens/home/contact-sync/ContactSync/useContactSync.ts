import { useQuery } from '@tanstack/react-query';

import { recordOf, textOf } from '@/lumo/src/utils/serverData';
import type { IScreenProps } from '@/navigation/routeTable';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { fetchContactSyncPage } from '../contactRequests';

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
  const previousScreen = textOf(recordOf<{ previousScreen?: string }>(route.params)?.previousScreen);
  const { data: pageData = null } = useQuery({
    queryKey: ['contact-sync-page', previousScreen],
    queryFn: () => load(previousScreen),
    staleTime: Infinity,
    gcTime: 0,
    retry: false,
    networkMode: 'always',
  });
  return { pageData };
}
