import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { usePageInFront } from '@/session/changes';
import { whenCustomerIsKnown } from '@/session/customer';

import { useLatestRecord } from './useLatestRecord';

interface IOpening<T> {
  /** The record, where the page came with it. */
  given?: T;
  /** With another one it is another page. */
  identity?: string;
}

/** The record of a page that asks when it opens, and on a return only if it tells of yesterday by then. */
export function usePageRecord<T extends object>(
  request: () => Promise<T | undefined>,
  { given, identity }: IOpening<T> = {},
) {
  const [page, { load, take }] = useLatestRecord(request, given);
  const { record, isFetching = false, isOfToday } = page;

  const open = useEffectEvent(() => (given ? take(given) : void load()));
  useEffect(() => open(), [given, identity]);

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

  return [page, load] as const;
}
