import { getTokens } from '@/core/storage/identifiers';

import { isOwnWebAddress } from './ownAddresses';

/** A page of the habit site with the customer's login; `type` is the habit's code. Any other page stays as it is. */
export async function generateHabitWebViewUrl(url: string, type: string): Promise<string> {
  if (!isOwnWebAddress(url)) return url;
  const { jwtToken, refreshToken } = await getTokens();
  return `${url}${url.includes('?') ? '&' : '?'}t=${jwtToken}&rt=${refreshToken}&type=${type}`;
}
