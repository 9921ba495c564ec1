import { API_URL } from '@/config/apiUrl';
import { fetchResource, type ICallOptions } from '@/core/http';

import { type ConsultHomeContent, consultHomeContent } from './records';

/** What the back end has for this customer. */
export async function requestUserContent(
  params: { types: string; version: string },
  options?: ICallOptions,
): Promise<ConsultHomeContent> {
  const { isError, message, data } = await fetchResource(API_URL.USER_CONTENT, { ...options, params });
  const content = consultHomeContent(data);
  if (isError || !content) throw new Error(message || 'The answer has no content.');
  return content;
}
