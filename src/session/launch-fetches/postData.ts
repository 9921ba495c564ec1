import { logError } from '@/core/errors/logError';

import { getCustomerHeaders } from './customerHeaders';

/** Resolves to the whole answer, also to that of a refusal. */
export async function postData(url: string, body: object = {}): Promise<unknown> {
  try {
    const response = await fetch(url, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...(await getCustomerHeaders(url)) },
      body: JSON.stringify(body),
    });
    return await response.json();
  } catch (error) {
    logError(error);
    throw error;
  }
}
