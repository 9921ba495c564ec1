import { omit, pickBy } from 'es-toolkit';

import { getHeadersForApp } from '@/core/http';
import { readStoredRecord } from '@/core/storage/readStoredRecord';

import { isTrustedWithLogin } from '../own-addresses';

/** Key of the stored record that tells a launch whether the customer is logged in and has ordered before. */
export const STORAGE_USER_KEY = 'tamsel:user';

const yesOrNo = (flag: unknown) => (flag ? 'yes' : 'no');

/** The headers of calls that go past the HTTP core, as the launch has to. */
export async function getCustomerHeaders(url: string): Promise<Record<string, string>> {
  const { tljwt = '', tlrefreshtoken = '', ...headers } = await getHeadersForApp();
  const { isLoggedIn, repeatUser } = await readStoredRecord(STORAGE_USER_KEY);
  return {
    ...omit(headers, ['Cookie', 'cartid', 'amiauthenticate']),
    ...(isTrustedWithLogin(url) && pickBy({ tljwt, tlrefreshtoken }, (token) => token !== '')),
    tlisloggedin: yesOrNo(isLoggedIn),
    tlisrepeatuser: yesOrNo(repeatUser),
  };
}
