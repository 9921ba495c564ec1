import { API_URL } from '@/config/apiUrl';
import { toast } from '@/core/toast';
import { analytics } from '@/utils/analytics';

import { readAttributionFields } from './attributionFields';
import { checkOtp, type ISentOtp, readLoginFailure, requestOtp } from './otpRequests';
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

/** Tells the customer why, and the caller. */
function fail(error: unknown): string {
  const { told } = readLoginFailure(error);
  setStatus(LoginStatus.ERROR);
  toast('warning', told);
  return told;
}

/** Resolves to what the back end says of the number, or to nothing after a failure. */
export async function sendOtp(
  phoneNumber: string,
  navigation?: ILoginNavigation,
  source = '',
): Promise<ISentOtp | undefined> {
  setStatus(LoginStatus.LOADING);
  try {
    const sent = await requestOtp({ phoneNumber, resend: false, source });
    toast('success', sent.answerMessage);
    setStatus(sent.exists ? LoginStatus.OTP : LoginStatus.SIGNUP);
    const next = sent.exists ? navigation?.success : navigation?.failure;
    if (next) navigation?.navigator.navigate(next.route, next.params);
    analytics.push({ aprovider: sent.a });
    return sent;
  } catch (error) {
    fail(error);
    return undefined;
  }
}

export async function resendOtp(phoneNumber: string, source = '', { token = '' } = {}): Promise<ISentOtp | undefined> {
  setStatus(LoginStatus.LOADING);
  try {
    const sent = await requestOtp({ phoneNumber, resend: true, source, ...(token && { token }) });
    setStatus(LoginStatus.OTP);
    analytics.push({ aprovider: sent.a });
    return sent;
  } catch (error) {
    fail(error);
    return undefined;
  }
}

/** Logs the customer in, and tells the caller how it ended. */
export async function verifyOtp({ source = '', onSuccess, onFailure, ...details }: IVerification): Promise<void> {
  setStatus(LoginStatus.LOADING);
  try {
    const { otp, phoneNumber, email, firstName, lastName } = details;
    const body = { otp, phoneNumber, email, firstName, lastName, ...(await readAttributionFields()), source };
    await checkOtp(API_URL.VERIFY_OTP, body);
  } catch (error) {
    useRawUserStore.getState().updateUserStore({ isUserHydration: false });
    onFailure?.(fail(error));
    return;
  }
  onSuccess?.();
}
