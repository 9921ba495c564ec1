import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

const refetches = new Set<() => unknown>();

/** Runs whenever the page in front is fetched anew after a change. Returns what ends that. */
export function whenPagesRefetch(refetch: () => unknown): () => void {
  refetches.add(refetch);
  return () => void refetches.delete(refetch);
}

/**
 * How the page is fetched anew after a change that it may show, and on a new day. One that isn't in front is left alone:
 * it loads when the customer returns to it.
 */
export function usePageInFront(refetch: () => unknown): void {
  const isInFront = useIsFocused();
  const fetchAnew = useEffectEvent(refetch);
  useEffect(() => {
    if (!isInFront) return undefined;
    return whenPagesRefetch(() => fetchAnew());
  }, [isInFront]);
}

/** Never rejects: a page shows its own failure. An overlay above a page leaves it in front. */
export async function refetchPageInFront(): Promise<void> {
  await Promise.allSettled(Array.from(refetches, async (refetch) => refetch()));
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
