import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { useUserPreferenceStore } from '@/core/userPreferences';
import { whenCustomerLeaves } from '@/session/customer';

import { forgetUnsent } from './session/unsentMessages';
import { layAside } from './shell/stores/idMapsAside';

function forgetChoices(): Promise<unknown> {
  const { LIKED_COMMENTS, BOOKMARKED_QUESTIONS, LIKED_QUESTIONS } = ProtectedStorageAsync.keys;
  useUserPreferenceStore.getState().setUserSOPreference(undefined);
  return Promise.all([LIKED_COMMENTS, BOOKMARKED_QUESTIONS, LIKED_QUESTIONS].map(layAside));
}

async function leaveChat(): Promise<void> {
  const appId = await ProtectedStorageAsync.getItem(ProtectedStorageAsync.keys.CHAT_APP_ID);
  if (appId) await import('./session/leaveEarlierChat').then(({ leaveEarlierChat }) => leaveEarlierChat(appId));
}

/** Called at start: a customer may leave in a run that never opened the package. Its stores see to themselves. */
export function startSecondOpinion(): void {
  whenCustomerLeaves(forgetChoices);
  whenCustomerLeaves(forgetUnsent);
  whenCustomerLeaves(leaveChat);
}
