import { pickBy } from 'es-toolkit';

import { encoded } from '@/config/apiUrl';

/** Of the parameters of a link those that name a campaign, such as "utm_source". */
export const extractUTMParamsFromObject = (record: Readonly<Record<string, unknown>>): Record<string, unknown> =>
  pickBy(record, (_, name) => name.includes('utm_') || name.includes('int_cmp'));

/** The parameters of a whole address, decoded; none of any other text. */
export const readLinkParams = (url: string): Record<string, string> =>
  Object.fromEntries(URL.parse(url)?.searchParams ?? []);

export const extractUTMParams = (url: string): Record<string, unknown> =>
  extractUTMParamsFromObject(readLinkParams(url));

export const getQueryStringFromObject = (record: Readonly<Record<string, unknown>>): string =>
  Object.entries(record)
    .map(([name, value]) => `${encoded(name)}=${encoded(String(value))}`)
    .join('&');
