import { omit, pick } from 'es-toolkit';
import { useEffect } from 'react';

import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { STORAGE_USER_KEY } from '@/session/launch-fetches';
import { userInitialState, useRawUserStore } from '@/session/user';
import { pushWithoutAttribution } from '@/utils/analytics';

/** Keeps what the next launch and the events know of the customer in step with the user store. */
export function useUserSync(): void {
  // Also by a login or a later question, when the launch got no answer.
  const isUserKnown = useRawUserStore((state) => state.initialHydrationDone || state.user !== userInitialState);
  const user = useRawUserStore((state) => state.user);
  useEffect(() => {
    if (!isUserKnown) return;
    const details = omit(user, ['refreshToken']);
    void ProtectedStorageAsync.setItem(ProtectedStorageAsync.keys.USER_DETAILS, details);
    void ProtectedStorageAsync.setItem(STORAGE_USER_KEY, pick(user, ['isLoggedIn', 'repeatUser']));
    pushWithoutAttribution({ user: details });
  }, [isUserKnown, user]);
}
