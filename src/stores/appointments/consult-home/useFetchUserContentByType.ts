import { API_URL } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import { useRawUserStore } from '@/session/user';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import type { IFailedCall } from '../consultFailures';
import { useLatestAnswer } from '../useLatestAnswer';
import { type ConsultHomeContent, consultHomeContent } from './records';

async function requestUserContent(params: { types: string; version: string }): Promise<ConsultHomeContent> {
  const { isError, message, data } = await fetchResource(API_URL.USER_CONTENT, { params });
  const content = consultHomeContent(data);
  if (isError || !content) throw new Error(message || 'The answer has no content.');
  return content;
}

function onFailure(error: unknown): IFailedCall {
  apiErrorToastAndEvent({ error });
  return { kind: 'failed', error };
}

/** What the back end has for this customer. A failure leaves what was there. */
export function useFetchUserContentByType({ types = 'NUDGE' } = {}) {
  const { data: userContent, isLoading, ask, forget } = useLatestAnswer<ConsultHomeContent>();

  async function getUserContentByType({ version = '' } = {}): Promise<void> {
    if (useRawUserStore.getState().user.isLoggedIn) await ask(requestUserContent({ types, version }), onFailure);
  }

  return [
    { userContent, isLoading },
    { getUserContentByType, forgetUserContent: forget },
  ] as const;
}
