import { useQuery } from '@tanstack/react-query';

import type { ICallOptions } from '@/core/http';

import { fetchAnswer, POLICY } from './fetchAnswer';

export interface IFetch extends ICallOptions {
  /** Whoever names the same one shares the answer. */
  queryKey: string;
  url: string;
  /** It only fetches when asked to. */
  disabled?: boolean;
  /** How long the answer is kept when nothing shows it any more, in milliseconds. */
  cacheTime?: number;
}

export const useFetch = ({ queryKey, url, disabled = false, cacheTime = 300_000, ...options }: IFetch) =>
  useQuery({
    ...POLICY,
    queryKey: [queryKey],
    queryFn: () => fetchAnswer(url, options),
    enabled: !disabled,
    gcTime: cacheTime,
  });
