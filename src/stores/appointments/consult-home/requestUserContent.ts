import { API_URL } from '@/config/apiUrl';
import { fetchResource, type ICallOptions } from '@/core/http';

import { type ConsultHomeContent, consultHomeContent } from './records';

/** What the back end has for this customer. A good answer may hold nothing. */
export async function requestUserContent(
  params: { types: string; version: string },
  options?: ICallOptions,
): Promise<ConsultHomeContent | undefined> {
  const { isError, message, data } = await fetchResource(API_URL.USER_CONTENT, { ...options, params });
  if (isError) throw new Error(message);
  return consultHomeContent(data);
}
