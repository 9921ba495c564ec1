import { encoded } from '@/config/apiUrl';

/** Whether a parameter of a link names a campaign, such as "utm_source". */
const isCampaignEntry = ([name]: readonly [name: string, value: unknown]) =>
  name.includes('utm_') || name.includes('int_cmp');

export const extractUTMParamsFromObject = (record: Readonly<Record<string, unknown>>): Record<string, unknown> =>
  Object.fromEntries(Object.entries(record).filter(isCampaignEntry));

/** The campaign parameters of a whole address; none of any other text. */
export const extractUTMParams = (url: string): Record<string, string> =>
  Object.fromEntries([...(URL.parse(url)?.searchParams ?? [])].filter(isCampaignEntry));

export const getQueryStringFromObject = (record: Readonly<Record<string, unknown>>): string =>
  Object.entries(record)
    .map(([name, value]) => `${encoded(name)}=${encoded(String(value))}`)
    .join('&');
