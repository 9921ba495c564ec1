import { BRAND_CONFIG } from '@/config/brand';
import { ORIGINS } from '@/config/origins';
import { converted, text } from '@/core/shape';
import { decoded } from '@/utils/decoded';

import { leadsIntoApp, SCHEME } from './prefixes';

/**
 * The whole web address that a link holds: there it may be encoded, or a path of our site. To some phones "other.host/x"
 * is another site, so that is none.
 */
export const webAddress = converted(text, (given) => {
  const url = /^(https?%3a|%2f)/i.test(given) ? decoded(given) : given;
  const address = url.startsWith('/') ? BRAND_CONFIG.BASE_HABIT + url : url;
  return /^https?:\/\//i.test(address) && URL.parse(address) ? address : undefined;
});

const isOwn = (address: string) => leadsIntoApp(address) || address.startsWith(`${ORIGINS.blog}/`);

/** The address of a page of the brand's own. What else a link names would show as if it were one. */
export const ownPage = converted(text, (given) => {
  const address = given.startsWith(SCHEME) ? given : webAddress(given);
  return address !== undefined && isOwn(address) ? address : undefined;
});
