import { BRAND_CONFIG } from '@/config/brand';
import { ORIGINS } from '@/config/origins';
import { SCHEME } from '@/navigation/links/prefixes';
import { getBuildNumber, getPlatformName } from '@/platform/device';
import { isTrustedWithLogin } from '@/session/own-addresses';
import { appendSearchParamsToURL } from '@/utils/webPage';

import type { WebPageParams } from './webPageParams';

export interface IAuthTokens {
  jwt: string;
  refreshToken: string;
}

export const NO_TOKENS: IAuthTokens = { jwt: '', refreshToken: '' };

const HAND_OFF = '/webviewIntermidiateTransfer.html';
const HABIT_PATHS = ['/habit', '/status', '/consultation-summary'];

/**
 * For a page that is loaded, or speaks. Only a whole address names one: "", "null" (the origin of a page without any)
 * and "other.host/x" would all pass for paths of our site.
 */
export const isTrustedPage = (url: string): boolean => URL.parse(url) !== null && isTrustedWithLogin(url);

/** How the server may read an address in the end, however often it was encoded. Browsers skip line breaks and tabs. */
function plainTextOf(address: string): string {
  const text = address
    .replaceAll(/%(0[9ad]|[2-7][\da-f])/gi, (_, code: string) => String.fromCharCode(parseInt(code, 16)))
    .replaceAll(/[\t\n\r]/g, '');
  return text === address ? text : plainTextOf(text);
}

/** It passes the login on to the target in its address, so only we put one together. */
const isHandOffPage = (address: string) =>
  plainTextOf(URL.parse(address)?.href ?? address)
    .toLowerCase()
    .includes(HAND_OFF.toLowerCase());

/** Inside the hand-off page's address it would count as that page's own. */
const namesTarget = (address: string) => /[?&]rp=/i.test(plainTextOf(address));

function targetOf(url: string, slug: string): string {
  if (!url) return `${ORIGINS.blog}/blog/${slug}`;
  // A web view would hand such an address back to the app, for ever.
  if (url.startsWith(SCHEME)) return `${BRAND_CONFIG.BASE_HABIT}/${url.slice(SCHEME.length).replace(/^\/+/, '')}`;
  return HABIT_PATHS.some((path) => url.startsWith(path)) ? BRAND_CONFIG.BASE_HABIT + url : url;
}

/** What a page reads where this stands unencoded in its query: "%2F%2Fother.host" is no path of our site there. */
const asQueryValue = (unencoded: string) => new URLSearchParams(`value=${unencoded}`).get('value') ?? '';

/** The address that the web view loads, and the tokens that its request may carry as headers. */
export function pageAddress(
  { url, slug, from, forLumo }: Pick<WebPageParams, 'url' | 'slug' | 'from' | 'forLumo'>,
  tokens: IAuthTokens,
): { urlWithTokens: string; authTokens: IAuthTokens } {
  const given = targetOf(url, slug);
  const target = isHandOffPage(given) ? targetOf('', '') : given;
  const { jwt: t, refreshToken: rt } = tokens;
  const hasLogin = t !== '' && rt !== '';
  // The app itself gives the wallet's page as a path, a link as a whole address.
  const isWalletPath = from === 'DIGITAL_WALLET' && !forLumo && !URL.parse(target);
  const rp = isWalletPath ? BRAND_CONFIG.BASE_HABIT + target : target;
  const finalTargets = forLumo ? [rp, asQueryValue(rp)] : [rp];
  if (!finalTargets.every(isTrustedWithLogin) || namesTarget(target)) {
    return { urlWithTokens: target, authTokens: NO_TOKENS };
  }

  function withLogin(): string | undefined {
    const handOff = BRAND_CONFIG.BASE_HABIT + HAND_OFF;
    const version = `appVersion=${getBuildNumber()}`;
    if (from === 'HABIT' && hasLogin) return appendSearchParamsToURL(target, { t, rt });
    // The hand-off page takes all up to "&isApp" for the target.
    if (forLumo) return `${handOff}?t=${t}&rt=${rt}&platform=${getPlatformName()}&${version}&rp=${rp}&isApp=true`;
    if (!hasLogin) return target;
    if (from === 'LUMO') return `${handOff}?t=${t}&rt=${rt}&${version}&rp=${encodeURIComponent(rp)}&isApp=true`;
    return from === 'DIGITAL_WALLET' ? appendSearchParamsToURL(handOff, { t, rt, rp, isApp: true }) : target;
  }

  const urlWithTokens = withLogin() ?? '';
  return { urlWithTokens, authTokens: isTrustedPage(urlWithTokens) ? tokens : NO_TOKENS };
}
