import { useQuery } from '@tanstack/react-query';

import { API_URL, encoded } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import { decoded } from '@/utils/decoded';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { type KitPage, kitPage } from './shape';

async function fetchKitPage(category: string): Promise<KitPage> {
  let isAnswered = false;
  try {
    // The piece of a link's path comes encoded, a parameter of its query doesn't.
    const address = `${API_URL.BYOK_PAGE_DATA}?category=${encoded(decoded(category))}`;
    const { data, isError, message } = await fetchResource(address);
    isAnswered = !isError;
    const page = kitPage(data);
    if (isError || !page) throw new Error(isError ? message : 'The answer holds no kits.');
    return page;
  } catch (error) {
    apiErrorToastAndEvent({ error, showToast: !isAnswered });
    throw error;
  }
}

/** Asked for once a visit: a new page would empty what the customer has picked. */
export const useKitPage = (category: string) =>
  useQuery({
    queryKey: ['byok-page', category],
    queryFn: () => fetchKitPage(category),
    staleTime: Infinity,
    gcTime: 0,
  });
