import { API_URL } from '@/config/apiUrl';
import { fetchResource, isUnanswered, postResource } from '@/core/http';
import { filledText, flag, record } from '@/core/shape';

import type { IUserDetails } from './formFields';
import { contactUsPage, customerSections } from './shape';

const NOT_LOADED = 'Something went wrong';
const NOT_SENT = 'Your message could not be sent. Please try again.';
const UNHEARD =
  'The connection was lost. Your message may have arrived already, so please wait a little before you send it again.';

async function fetchData(url: string): Promise<unknown> {
  const { isError, message, data } = await fetchResource(url);
  if (isError) throw new Error(message || NOT_LOADED);
  return data;
}

export async function fetchContactUsPage() {
  const page = contactUsPage(await fetchData(API_URL.CONTACT_US));
  if (!page?.contactUs && !page?.contactSupport) throw new Error(NOT_LOADED);
  return page;
}

export const fetchCustomerSections = async () => customerSections(await fetchData(API_URL.USER_INFO)) ?? {};

export type IUserQuery = IUserDetails & { category: string };

export const queryAnswer = record({ success: flag, message: filledText });

/** Resolves to the back end's thanks, and rejects unless the query was accepted. */
export async function postUserQuery(query: IUserQuery): Promise<string | undefined> {
  const { isError, message, data } = await postResource(API_URL.CONTACT_US_EMAIL, query).catch((error: unknown) => {
    throw isUnanswered(error) ? new Error(UNHEARD, { cause: error }) : error;
  });
  const answer = queryAnswer(data);
  if (isError || !answer?.success) throw new Error(answer?.message || (isError && message ? message : NOT_SENT));
  return answer.message;
}
