import { isPlainObject } from 'es-toolkit';
import get from 'es-toolkit/compat/get';

import { API_URL } from '@/config/apiUrl';
import { type IAnswer, type ICallOptions, postResource, readFailure } from '@/core/http';
import { toast } from '@/core/toast';
import { analytics } from '@/utils/analytics';

import { announceCustomer } from '../customer';
import { readAttributionFields } from './attributionFields';
import { acceptUser } from './customerInForce';
import { LoginStatus, useRawUserStore } from './useRawUserStore';

interface ILoginRoute {
  route: string;
  params?: object;
}

interface ILoginNavigation {
  navigator: { navigate: (route: string, params?: object) => void };
  /** Opens for a number that has an account. */
  success?: ILoginRoute;
  /** Opens for one that hasn't. */
  failure?: ILoginRoute;
}

interface IVerification {
  otp: string;
  phoneNumber: string;
  email?: string;
  firstName?: string;
  lastName?: string;
  source?: string;
  onSuccess?: () => void;
  /** Is given the reason, for the customer. */
  onFailure?: (message: string) => void;
}

const setStatus = (currentLoginStatus: LoginStatus) =>
  useRawUserStore.getState().updateUserStore({ currentLoginStatus });

/** The back end also refuses with HTTP 200. The interceptors take that for a success, so the customer is told here. */
async function post(url: string, body: object, options: ICallOptions): Promise<IAnswer> {
  const answer = await postResource(url, body, options);
  if (!answer.isError) return answer;
  if (!options.showToast) toast('warning', answer.message);
  throw new Error(answer.message);
}

/** Resolves to the answer, or to nothing after a failure. */
export async function sendOtp(
  phoneNumber: string,
  navigation?: ILoginNavigation,
  source = '',
): Promise<IAnswer | undefined> {
  setStatus(LoginStatus.LOADING);
  try {
    const body = { phoneNumber, resend: false, source };
    const answer = await post(API_URL.SEND_OTP, body, { showToast: true, showErrorToast: true });
    const isKnown = Boolean(get(answer.data, 'exists'));
    setStatus(isKnown ? LoginStatus.OTP : LoginStatus.SIGNUP);
    const next = isKnown ? navigation?.success : navigation?.failure;
    if (next) navigation?.navigator.navigate(next.route, next.params);
    analytics.push({ aprovider: get(answer.data, 'a') });
    return answer;
  } catch {
    setStatus(LoginStatus.ERROR);
    return undefined;
  }
}

export async function resendOtp(phoneNumber: string, source = '', { token = '' } = {}): Promise<IAnswer | undefined> {
  setStatus(LoginStatus.LOADING);
  try {
    const body = { phoneNumber, resend: true, source, ...(token && { token }) };
    const answer = await post(API_URL.SEND_OTP, body, { showErrorToast: true });
    setStatus(LoginStatus.OTP);
    analytics.push({ aprovider: get(answer.data, 'a') });
    return answer;
  } catch {
    setStatus(LoginStatus.ERROR);
    return undefined;
  }
}

/** Logs the customer in, and tells the caller how it ended. */
export async function verifyOtp({ source = '', onSuccess, onFailure, ...details }: IVerification): Promise<void> {
  const { updateUserStore } = useRawUserStore.getState();
  setStatus(LoginStatus.LOADING);
  try {
    const { otp, phoneNumber, email, firstName, lastName } = details;
    const body = { otp, phoneNumber, email, firstName, lastName, ...(await readAttributionFields()), source };
    const { data, message } = await post(API_URL.VERIFY_OTP, body, { showErrorToast: true });
    const user: unknown = get(data, 'isOTPValid') && get(data, 'user');
    const isLoggedIn = isPlainObject(user) && (await acceptUser({ ...user, refreshToken: get(data, 'refreshToken') }));
    // Else a wrong code would leave the customer waiting.
    if (!isLoggedIn) throw new Error(message);
  } catch (error) {
    updateUserStore({ currentLoginStatus: LoginStatus.ERROR, isUserHydration: false });
    const { answer, message } = readFailure(error);
    onFailure?.(answer?.message || message);
    return;
  }
  updateUserStore({ isUserHydration: false });
  void announceCustomer();
  onSuccess?.();
}
