import { Platform } from 'react-native';

import { getCurrentBrand } from '@/config/brand';
import { WEB_PREFIXES } from '@/config/origins';
import { isOwnWebAddress } from '@/session/own-addresses';

export const SCHEME = { ZV: 'zorvan://', YL: 'yulani://', RV: 'ravelle://' }[getCurrentBrand()];

/** What links into the app begin with. In a browser the address of the page is one, too. */
export const LINK_PREFIXES: readonly string[] = [
  SCHEME,
  ...WEB_PREFIXES,
  ...(Platform.OS === 'web' ? [`${globalThis.location.origin}/`] : []),
];

/** Whether a link may open a screen of the app. The rules look for texts, and any page's address may hold those. */
export const leadsIntoApp = (url: string): boolean =>
  LINK_PREFIXES.some((prefix) => url.startsWith(prefix)) || isOwnWebAddress(url);
