import { create } from 'zustand';

import { useAppConfigStore } from '@/config/appConfig';
import { logError } from '@/core/errors/logError';
import { type ICallRequest, readFailure } from '@/core/http';
import { navigationRef } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { showToast } from '@/core/toast';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { isChanging } from '../changes';
import { isTrustedWithLogin } from '../own-addresses';
import { areTokensInForce, endLogin } from '../user';

/** Whether our back end serves the address to logged-in customers only, so that a 401 means a lapsed login. */
function isProtected({ url = '', baseURL = '' }: ICallRequest): boolean {
  const pattern = useAppConfigStore.getState().appConfig?.unAuthorizedRegex;
  if (!pattern || !isTrustedWithLogin(url)) return false;
  try {
    return new RegExp(pattern).test(url.replace(baseURL, ''));
  } catch (error) {
    logError(error, { context: 'unAuthorizedRegex' });
    return false;
  }
}

/** The login leads back to the screen that the customer is on. */
function openLogin(): void {
  if (!navigationRef.isReady() || navigationRef.getRootState()?.routes.at(-1)?.name === SCREENS.AUTH) return;
  navigationRef.navigate(SCREENS.AUTH, { shouldSkipSignUpOrLoginNavigation: true });
}

/** A guest is sent there once a run at most: the screen that they back out to would only ask again. */
const loginOffer = create(() => ({ isMade: false }));

async function followRefusal({ headers, hasAskerLeft }: ICallRequest): Promise<void> {
  // The login goes with the account. The deletion says so itself, and its answer may come later.
  if (isChanging('account')) return;
  const carried = (name: string) => String(headers.get(name) ?? '');
  const [jwtToken, refreshToken] = [carried('tljwt'), carried('tlrefreshtoken')];
  // Somebody may have logged in since. And one lapse fails many calls, of which the first ends the login.
  if (!(await areTokensInForce({ jwtToken, refreshToken })) || hasAskerLeft?.()) return;

  const isCustomer = Boolean(jwtToken || refreshToken);
  if (!isCustomer && loginOffer.getState().isMade) return;
  loginOffer.setState({ isMade: true });
  showToast({ type: 'bad', text1: 'Please login again.' });
  // A clean-up that takes its time mustn't keep the customer from the login.
  if (isCustomer) void endLogin();
  openLogin();
}

/** Reports a failed call as its caller wished. The caller gets the same failure. */
export async function responseErrorInterceptor(error: unknown): Promise<never> {
  const { status, request, answer = { isError: true, message: 'Unknown error' } } = readFailure(error);
  if (answer.isError && request?.showToast) showToast({ type: 'bad', text1: answer.message });
  apiErrorToastAndEvent({
    error,
    api: request?.url,
    showToast: request?.showErrorToast,
    event: request?.analyticsEventName,
    triggerAnalytics: request?.triggerAnalytics,
    analyticsData: request?.analyticsData,
  });
  if (status === 401 && request && isProtected(request)) await followRefusal(request);
  throw error;
}
