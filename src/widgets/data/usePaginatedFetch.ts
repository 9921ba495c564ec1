import { useInfiniteQuery } from '@tanstack/react-query';
import get from 'es-toolkit/compat/get';

import { fetchAnswer, POLICY } from './fetchAnswer';
import type { IFetch } from './useFetch';

/** A list that comes in pages, of which each answer tells the number. */
export const usePaginatedFetch = ({ queryKey, url, disabled = false, ...options }: Omit<IFetch, 'cacheTime'>) =>
  useInfiniteQuery({
    ...POLICY,
    queryKey: [queryKey],
    queryFn: ({ pageParam: page }) => fetchAnswer(url, { ...options, params: { ...options.params, page } }),
    initialPageParam: 1,
    getNextPageParam: ({ data }, { length }) => (length < Number(get(data, 'pages')) ? length + 1 : undefined),
    enabled: !disabled,
  });
