import { useEffect } from 'react';

import { logError } from '@/core/errors/logError';
import { useRawUserStore } from '@/session/user';

import { ownBookings } from './booking/openBookings';
import { HOOKS } from './shell/stores/useCometChatStore';

const loadCometChat = () => import('./session/handOverChatParts').then(({ handOverChatParts }) => handOverChatParts());

/** What a booking has come to in an earlier run, or before a log-out, the doctor may not have heard. */
async function settleEarlierBookings(): Promise<void> {
  if (ownBookings().length > 0) await import('./booking/settleBookings').then(({ settleBookings }) => settleBookings());
}

/** Part of every launch, and few launches lead to a consultation: the chat's code waits for the first one. */
function SecondOpinionMount() {
  useEffect(() => HOOKS.useCometChatStore.setState({ loadCometChat }), []);
  const customerId = useRawUserStore(({ user }) => user.isLoggedIn && user.id);
  useEffect(() => {
    if (customerId) settleEarlierBookings().catch((error: unknown) => logError(error));
  }, [customerId]);
  return null;
}

export const mounts = { SecondOpinionMount: () => SecondOpinionMount };
