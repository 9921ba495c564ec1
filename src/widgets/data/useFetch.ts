import { useQuery } from '@tanstack/react-query';
import { use, useEffect, useEffectEvent } from 'react';

import { AskedAt } from '@/core/answers';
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

/** Inside a page the answer is asked for anew with each answer of the page. */
export function useFetch({ queryKey, url, disabled = false, cacheTime = 300_000, ...options }: IFetch) {
  const query = useQuery({
    ...POLICY,
    queryKey: [queryKey],
    queryFn: () => fetchAnswer(url, options),
    enabled: !disabled,
    gcTime: cacheTime,
  });

  const pageAskedAt = use(AskedAt);
  const askedAt = query.data?.askedAt ?? 0;
  const isOutdated = !disabled && askedAt < pageAskedAt;
  // One that is under way is joined, and followed by another if it was asked for before the page.
  const askWithPage = useEffectEvent(() => query.refetch({ cancelRefetch: false }));
  useEffect(() => {
    if (isOutdated) void askWithPage();
  }, [isOutdated, askedAt, pageAskedAt]);
  return query;
}
