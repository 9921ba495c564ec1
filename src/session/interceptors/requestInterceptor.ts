import { logError } from '@/core/errors/logError';
import { getHeadersForApp, type ICallRequest } from '@/core/http';
import { getUniqueId } from '@/platform/device';

import { isTrustedWithLogin } from '../own-addresses';
import { passesLoopGuard } from './loopGuard';
import { readPreferenceHeaders } from './preferenceHeaders';

/** What a server that isn't ours gets to see. */
const GUEST_HEADERS = { tljwt: '', tlrefreshtoken: '', cartid: '', amiauthenticate: 'no' };

export async function requestInterceptorToAddDeviceId(request: ICallRequest): Promise<ICallRequest> {
  request.headers.set('tldi', await getUniqueId());
  return request;
}

/** Tells the back end which app and which customer ask. Null for a call that must not be sent. */
export async function requestInterceptor(request: ICallRequest): Promise<ICallRequest | null> {
  const { url = '', method = 'GET' } = request;
  if (!passesLoopGuard(url, method)) {
    logError(new Error('API is calling in loop.'), { url, method });
    return null;
  }
  // First: pages may write preferences, and none may take the place of the login.
  request.headers.set(await readPreferenceHeaders());
  request.headers.set(await getHeadersForApp());
  if (!isTrustedWithLogin(url)) request.headers.set(GUEST_HEADERS);
  return requestInterceptorToAddDeviceId(request);
}
