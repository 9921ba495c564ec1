/*
 * Fetches the content of the given types for a customer who is logged in and keeps the latest
 * answer. `getUserContentByType` starts the request and hands it to `ask`, with `onFailure`
 * turning an error into a failed call.
 */
import { useRawUserStore } from '@/session/user';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import type { IFailedCall } from '../consultFailures';
import { useLatestAnswer } from '../useLatestAnswer';
import type { ConsultHomeContent } from './records';
import { requestUserContent } from './requestUserContent';

function onFailure(error: unknown): IFailedCall {
  apiErrorToastAndEvent({ error });
  return { kind: 'failed', error };
}

/** A failure leaves what was there, and so does an answer that holds nothing. */
export function useFetchUserContentByType({ types = 'NUDGE' } = {}) {
  const { data: userContent, askedAt, isLoading, hasFailed, ask } = useLatestAnswer<ConsultHomeContent>();

  /** Resolves to whether the back end has answered. */
  async function getUserContentByType({ version = '' } = {}): Promise<boolean> {
    // Nothing is sent for a guest, and false is the same result as after a failure.
    if (!useRawUserStore.getState().user.isLoggedIn) return false;
    const request = requestUserContent({ types, version });
    // An answer without content resolves to what was known, or to {} when nothing was. It still
    // counts as answered, so the result is true.
    const asked = await ask(
      request.then((found) => found ?? userContent ?? {}),
      onFailure,
    );
    return asked.kind === 'answered';
  }

  return [{ userContent, askedAt, isLoading, hasFailed }, { getUserContentByType }] as const;
}
