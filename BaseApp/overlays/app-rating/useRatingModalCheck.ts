import { useEffect } from 'react';

import { type IRatingPrompt, ratingPrompt } from '@/actions/rating';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { useAppRatingModalStore } from '@/stores/overlays';
import { isRatingModalSeen } from '@/utils/storedFacts';

const DAY = 86_400_000;
const DAYS_BETWEEN_PROMPTS = 30;

type LastPrompt = Pick<Awaited<ReturnType<typeof isRatingModalSeen>>, 'isModalSeen' | 'reviewModalSeenTime'>;

/** A day that has begun counts. So does a clock that was set back; a time that can't be read is a recent one. */
export function isPromptDue(prompt: IRatingPrompt, { isModalSeen, reviewModalSeenTime }: LastPrompt, now: number) {
  if (!prompt.displayReviewModal) return false;
  if (!isModalSeen || prompt.skipTimeChecks) return true;
  return Math.ceil(Math.abs(now - Date.parse(reviewModalSeenTime ?? '')) / DAY) >= DAYS_BETWEEN_PROMPTS;
}

async function letThroughIfDue(answer: object): Promise<void> {
  const prompt = ratingPrompt(answer);
  if (!prompt || !isPromptDue(prompt, await isRatingModalSeen(), Date.now())) return;
  await ProtectedStorageAsync.setItem(LOCAL_STORAGE_KEYS.APP_RATING_MODAL_SEEN, 'true');
  await ProtectedStorageAsync.setItem(LOCAL_STORAGE_KEYS.APP_RATING_MODAL_SEEN_TIME, new Date().toString());
  function show() {
    const { ratingModalData, setShowRatingModal } = useAppRatingModalStore.getState();
    if (ratingModalData === answer) setShowRatingModal(true);
  }
  setTimeout(show, (prompt.modalData?.displayDelay ?? 0) * 1000);
}

/** Decides for each answer in the store whether the customer may be asked. */
export function useRatingModalCheck(): void {
  const answer = useAppRatingModalStore(({ ratingModalData }) => ratingModalData);
  useEffect(() => {
    if (answer) void letThroughIfDue(answer);
  }, [answer]);
}
