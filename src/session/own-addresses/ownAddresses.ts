import { compact, uniq } from 'es-toolkit';

import { BRAND_CONFIG } from '@/config/brand';
import { WEB_PREFIXES } from '@/config/origins';

/**
 * Resolves the address as a page of the web site would. A phone's own parser may find another host behind a backslash
 * than the standard one, so such an address has no origin.
 */
function originOf(url: string): string | undefined {
  if (url.includes('\\')) return undefined;
  // By itself first: to a page "https:other.host" is a path of the same site, to a web view it is the other host.
  return (URL.parse(url) ?? URL.parse(url, BRAND_CONFIG.BASE_HABIT))?.origin;
}

const isOneOf = (url: string, addresses: readonly string[]): boolean => {
  const origin = originOf(url);
  return origin !== undefined && addresses.some((address) => originOf(address) === origin);
};

const sites = () => [BRAND_CONFIG.BASE_HABIT, ...WEB_PREFIXES];
const backEnds = () => [BRAND_CONFIG.BASE_URL, BRAND_CONFIG.BASE_FALL_BACK_URL, BRAND_CONFIG.SO_CLIENT_DOMAIN];

/** Whether a page is the brand's own: "/habit/x" is, "//other.host" isn't. */
export const isOwnWebAddress = (url: string): boolean => isOneOf(url, sites());

/** Whether the customer's login may travel there, and a new one come from there: the brand's pages and back ends. */
export const isTrustedWithLogin = (url: string): boolean => isOneOf(url, [...sites(), ...backEnds()]);

export const originsWithLogin = (): string[] => uniq(compact([...sites(), ...backEnds()].map(originOf)));
