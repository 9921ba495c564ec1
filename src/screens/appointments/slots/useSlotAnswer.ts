/*
 * Ties each request to a question string made of `edition` and the retry count, and keeps the last
 * answer together with its question. Loading is derived by comparing the two.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import type { SlotsResponse } from '@/stores/appointments';

import { isDefined } from './slotChoice';
import { useGetSlots } from './useGetSlots';

/** Fetches the slots at once, and again whenever `edition` changes or `retry` is called. */
export function useSlotAnswer(categories: readonly string[], edition: number) {
  const { handleGetSlots } = useGetSlots().actions;
  const [retries, setRetries] = useState(0);
  const question = `${edition} ${retries}`;
  const [last, setLast] = useState<{ question: string; answer?: SlotsResponse }>();

  // Reads the latest categories without making them a reason to ask again.
  const ask = useEffectEvent(() => handleGetSlots(categories));
  useEffect(() => {
    // A reply to an older question, or one after unmounting, is dropped.
    let isCurrent = true;
    void ask().then((answer) => isCurrent && setLast({ question, answer: isDefined(answer) ? answer : undefined }));
    return () => void (isCurrent = false);
  }, [question]);

  // While a new question is pending, the previous answer stays available. A failed or empty reply
  // ends the loading with no answer.
  return { answer: last?.answer, isLoading: last?.question !== question, retry: () => setRetries(retries + 1) };
}
