import { isEmptyObject } from 'es-toolkit';

import { logError } from '@/core/errors/logError';
import { fetchResource, type IAnswer, patchResource, postResource, readFailure } from '@/core/http';

type Headers = Record<string, string>;

async function send(url: string, method: string, body: object | undefined, headers: Headers) {
  switch (method) {
    case 'GET':
      return fetchResource(url, { headers });
    case 'POST':
      return postResource(url, body, { headers });
    case 'PATCH':
      return patchResource(url, body, { headers });
    default:
      return undefined;
  }
}

/**
 * Calls an address that the back end described, by "GET", "POST" or "PATCH"; any other method sends nothing. It never
 * rejects: a failure is logged and ends in the refusal's body, or in nothing.
 */
export async function callAPI(
  url: string,
  method: string,
  body?: object,
  headers: Headers = {},
  onDone?: () => void,
  onFailure?: (error: unknown) => void,
): Promise<IAnswer | undefined> {
  try {
    const answer = await send(url, method, body, headers);
    if (answer) onDone?.();
    return answer;
  } catch (error) {
    logError(error);
    onFailure?.(error);
    const { answer } = readFailure(error);
    return answer && !isEmptyObject(answer) ? answer : undefined;
  }
}
