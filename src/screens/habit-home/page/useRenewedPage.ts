import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { usePageInFront } from '@/session/changes';
import { whenCustomerIsKnown } from '@/session/customer';

import type { useLatestRecord } from './useLatestRecord';

type Latest = ReturnType<typeof useLatestRecord<object>>;

/** For a page that asks when it opens, and on a return only if it tells of yesterday by then. */
export function useRenewedPage({ record, isFetching = false, isOfToday }: Latest[0], load: Latest[1]['load']): void {
  const refetch = () => load({ isQuiet: true });
  usePageInFront(refetch, isFetching);

  // A login that has lapsed leaves the page empty.
  const fillAgain = useEffectEvent(() => {
    if (!record && !isFetching) void load();
  });
  useEffect(() => whenCustomerIsKnown(() => fillAgain()), []);

  const isFocused = useIsFocused();
  const comeBack = useEffectEvent(() => {
    if (record && !isOfToday()) void refetch();
  });
  useEffect(() => {
    if (isFocused) comeBack();
  }, [isFocused]);
}
