import { useIsFocused } from '@react-navigation/native';
import { delay } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { useIsInSight } from '@/lumo/src/hooks';

import { whenCustomerLeaves } from '../customer';

/** In milliseconds, before a page whose last fetch has failed is fetched anew. Each pause is twice as long as the last. */
const FIRST_PAUSE = 10_000;
const LONGEST_PAUSE = 60_000;

type Refetch = (isAwaited: boolean) => unknown;

/** Each with whether its page is being fetched. */
const refetches = new Map<Refetch, () => boolean>();

/** Runs whenever the page in front is fetched anew after a change. Returns what ends that. */
export function whenPagesRefetch(refetch: Refetch, isFetching = () => false): () => void {
  refetches.set(refetch, isFetching);
  return () => void refetches.delete(refetch);
}

/** Never lets two tries run at once. Returns what ends it. */
function startTrying(attempt: () => Promise<unknown>): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let hasEnded = false;
  function wait(pause: number): void {
    const tryAgain = () => void attempt().then(() => wait(Math.min(pause * 2, LONGEST_PAUSE)));
    if (!hasEnded) timer = setTimeout(tryAgain, pause);
  }
  wait(FIRST_PAUSE);
  return () => {
    hasEnded = true;
    clearTimeout(timer);
  };
}

/** Tries again, as long as the customer can see what is missing. */
export function useNextTry(isMissed: boolean, attempt: () => Promise<unknown>): void {
  const isTrying = useIsInSight() && isMissed;
  const tryAgain = useEffectEvent(attempt);
  useEffect(() => (isTrying ? startTrying(() => tryAgain()) : undefined), [isTrying]);
}

/** For what no page fetches by itself: tries until `attempt` resolves to true, or its customer leaves. */
export function tryUntilKnown(attempt: () => Promise<boolean>): Promise<void> {
  return new Promise((resolve) => {
    const endTrying = startTrying(async () => {
      if (await attempt()) end();
    });
    const forget = whenCustomerLeaves(() => end());
    function end(): void {
      endTrying();
      forget();
      resolve();
    }
  });
}

/**
 * How the page is fetched anew after a change that it may show, and on a new day. One that isn't in front is left alone:
 * it loads when the customer returns to it. `isAwaited`: after the customer's own change, which a skeleton may tell of.
 * Whatever else the app looks up by itself shows neither skeleton nor failure page.
 */
export function usePageInFront(refetch: Refetch, isFetching = false): void {
  const isInFront = useIsFocused();
  const fetchAnew = useEffectEvent(refetch);
  const isAsked = useEffectEvent(() => isFetching);
  useEffect(() => {
    if (!isInFront) return undefined;
    return whenPagesRefetch(
      (isAwaited) => fetchAnew(isAwaited),
      () => isAsked(),
    );
  }, [isInFront]);
}

/** In milliseconds. What comes later still shows: a page knows which of its answers is the latest. */
const PATIENCE = 10_000;

/** Never rejects: a page shows its own failure. An overlay above a page leaves it in front. */
export async function refetchPageInFront(isAwaited = false): Promise<void> {
  if (refetches.size === 0) return;
  const refetching = Promise.allSettled(Array.from(refetches.keys(), async (refetch) => refetch(isAwaited)));
  await Promise.race([refetching, delay(PATIENCE)]);
}

/** For a change that its card shows already: a page that was asked for before would take it back. */
export function replaceLateAnswer(): void {
  for (const [refetch, isFetching] of refetches) if (isFetching()) void refetch(false);
}

/** Called at start. The customer may come back to a page that tells of yesterday, or have it open at midnight. */
export function refetchOnNewDay(): void {
  let day = new Date().toDateString();
  function lookAtDate(): void {
    const today = new Date().toDateString();
    if (today === day) return;
    day = today;
    void refetchPageInFront();
  }
  AppState.addEventListener('change', (state) => state === 'active' && lookAtDate());
  setInterval(lookAtDate, 60_000);
}
