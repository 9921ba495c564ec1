import { useAppConfigStore } from '@/config/appConfig';
import { logError } from '@/core/errors/logError';
import { type ICallRequest, readFailure } from '@/core/http';
import { navigationRef } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { showToast } from '@/core/toast';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { endLogin } from '../user';
import { isAskerStillHere } from './askers';

/** Whether the back end serves the address to logged-in customers only, so that a 401 means a lapsed login. */
function isProtected({ url = '', baseURL = '' }: ICallRequest): boolean {
  const pattern = useAppConfigStore.getState().appConfig?.unAuthorizedRegex;
  if (!pattern) return false;
  try {
    return new RegExp(pattern).test(url.replace(baseURL, ''));
  } catch (error) {
    logError(error, { context: 'unAuthorizedRegex' });
    return false;
  }
}

/** The login leads back to the screen that the customer is on. */
function openLogin(): void {
  if (!navigationRef.isReady()) return;
  const route = navigationRef.getRootState()?.routes.at(-1)?.name;
  if (route === SCREENS.AUTH) return;
  navigationRef.navigate(SCREENS.AUTH, { loginNavigationRoute: route, signUpNavigationRoute: route });
}

let hasSentToLogin = false;

function endLapsedLogin(request: ICallRequest): void {
  // One lapse fails many calls, and a guest is sent to the login once a run at most.
  if (!isAskerStillHere(request) || (hasSentToLogin && !request.headers.get('tljwt'))) return;
  hasSentToLogin = true;
  showToast({ type: 'bad', text1: 'Please login again.' });
  // A clean-up that takes its time mustn't keep the customer from the login.
  void endLogin();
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
  if (status === 401 && request && isProtected(request)) endLapsedLogin(request);
  throw error;
}
