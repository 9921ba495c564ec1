import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';

const SEEN = 'true';
const onboardingKey = (flowId: string) => `ON_BOARDING_${flowId}`;
const focusKey = (name: string) => `FOCUS_FLOW_${name}`;

export const getIsOnBoardingSeenFromStorage = async (flowId: string): Promise<boolean> =>
  (await ProtectedStorageAsync.getItem(onboardingKey(flowId))) === SEEN;

/** The back end sends the flow's id. A flow whose id is no text stays due at each launch. */
export async function setIsOnBoardingSeenInStorage(flowId: unknown): Promise<void> {
  if (typeof flowId === 'string') await ProtectedStorageAsync.setItem(onboardingKey(flowId), SEEN);
}

export const getIsFocusSeenFromStorage = async (name: string): Promise<boolean> =>
  (await ProtectedStorageAsync.getItem(focusKey(name))) === SEEN;

export async function setIsFocusSeenFromStorage(name: string): Promise<void> {
  await ProtectedStorageAsync.setItem(focusKey(name), SEEN);
}
