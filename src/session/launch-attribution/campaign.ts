import { mapValues } from 'es-toolkit';

import { encoded } from '@/config/apiUrl';

import { getUrlQueryParams } from './getUrlQueryParams';

/** Whether a parameter of a link names a campaign, such as "utm_source". */
const isCampaignEntry = ([name]: readonly [name: string, value: unknown]) =>
  name.includes('utm_') || name.includes('int_cmp');

export const extractUTMParamsFromObject = (record: Readonly<Record<string, unknown>>): Record<string, unknown> =>
  Object.fromEntries(Object.entries(record).filter(isCampaignEntry));

/** The campaign parameters of a whole address; none of any other text. */
export const extractUTMParams = (url: string): Record<string, string> =>
  Object.fromEntries([...(URL.parse(url)?.searchParams ?? [])].filter(isCampaignEntry));

const isPassedOn = (name: string) => /utm_|int_cmp|referrer_id|click_id/.test(name);
/** As a query is read: "+" is a blank, and a stray "%" stays. */
const decoded = (text: string) => new URLSearchParams(`value=${text}`).get('value') ?? text;

/**
 * The parameters of a link. Those that tell where the customer came from are decoded, as the link service's are:
 * the requests that pass them on encode them.
 */
export const readLinkParams = (url: string | null | undefined): Record<string, string | undefined> =>
  mapValues(getUrlQueryParams(url), (value, name) => (value && isPassedOn(name) ? decoded(value) : value));

export const getQueryStringFromObject = (record: Readonly<Record<string, unknown>>): string =>
  Object.entries(record)
    .map(([name, value]) => `${encoded(name)}=${encoded(String(value))}`)
    .join('&');
