import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { useIsInFront } from '@/utils/useIsInFront';

/** In milliseconds, before a page whose last fetch has failed is fetched anew. */
const PAUSE = 10_000;

/** Each with whether its page is being fetched. */
const refetches = new Map<() => unknown, () => boolean>();

/** Runs whenever the page in front is fetched anew after a change. Returns what ends that. */
export function whenPagesRefetch(refetch: () => unknown, isFetching = () => false): () => void {
  refetches.set(refetch, isFetching);
  return () => void refetches.delete(refetch);
}

/** Returns what ends it. */
function keepTrying(): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let hasEnded = false;
  function wait(): void {
    if (!hasEnded) timer = setTimeout(() => void refetchPageInFront().then(wait), PAUSE);
  }
  wait();
  return () => {
    hasEnded = true;
    clearTimeout(timer);
  };
}

/** For a page or a part of it that shows what it had, since its last fetch has failed. */
export function useNextTry(isOutdated: boolean): void {
  const isInFront = useIsFocused();
  const isTrying = useIsInFront() && isInFront && isOutdated;
  useEffect(() => (isTrying ? keepTrying() : undefined), [isTrying]);
}

interface IPageState {
  isFetching: boolean;
  /** See `useNextTry`. */
  isOutdated: boolean;
}

/**
 * How the page is fetched anew after a change that it may show, and on a new day. One that isn't in front is left alone:
 * it loads when the customer returns to it.
 */
export function usePageInFront(refetch: () => unknown, { isFetching, isOutdated }: IPageState): void {
  const isInFront = useIsFocused();
  const fetchAnew = useEffectEvent(refetch);
  const isAsked = useEffectEvent(() => isFetching);
  useEffect(() => {
    if (!isInFront) return undefined;
    return whenPagesRefetch(
      () => fetchAnew(),
      () => isAsked(),
    );
  }, [isInFront]);
  useNextTry(isOutdated);
}

/** Never rejects: a page shows its own failure. An overlay above a page leaves it in front. */
export async function refetchPageInFront(): Promise<void> {
  await Promise.allSettled(Array.from(refetches.keys(), async (refetch) => refetch()));
}

/** For a change that its card shows already: a page that was asked for before would take it back. */
export function replaceLateAnswer(): void {
  for (const [refetch, isFetching] of refetches) if (isFetching()) void refetch();
}

/** Called at start. The customer may come back to a page that tells of yesterday. */
export function refetchOnNewDay(): void {
  let day = new Date().toDateString();
  AppState.addEventListener('change', (state) => {
    const today = new Date().toDateString();
    if (state !== 'active' || today === day) return;
    day = today;
    void refetchPageInFront();
  });
}
