import { API_URL } from '@/config/apiUrl';
import { fetchResource, postResource } from '@/core/http';
import { filledText, flag, record } from '@/core/shape';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import type { IUserDetails } from './formFields';
import { contactUsPage, customerSections } from './shape';

const NOT_SENT = 'Your message could not be sent. Please try again.';

async function fetchData(url: string): Promise<unknown> {
  try {
    const { isError, message, data } = await fetchResource(url);
    if (isError) throw new Error(message);
    return data;
  } catch (error) {
    apiErrorToastAndEvent({ error, showToast: true });
    throw error;
  }
}

export const fetchContactUsPage = async () => contactUsPage(await fetchData(API_URL.CONTACT_US)) ?? {};

export const fetchCustomerSections = async () => customerSections(await fetchData(API_URL.USER_INFO)) ?? {};

export type IUserQuery = IUserDetails & { category: string };

export const queryAnswer = record({ success: flag, message: filledText });

/** Resolves to the back end's thanks, and rejects unless the query was accepted. */
export async function postUserQuery(query: IUserQuery): Promise<string | undefined> {
  const { isError, message, data } = await postResource(API_URL.CONTACT_US_EMAIL, query);
  const answer = queryAnswer(data);
  if (isError || !answer?.success) throw new Error(answer?.message || (isError && message ? message : NOT_SENT));
  return answer.message;
}
