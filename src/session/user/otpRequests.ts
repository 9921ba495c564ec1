import { API_URL } from '@/config/apiUrl';
import { type IAnswer, postResource, readFailure } from '@/core/http';
import { filledText, flag, needed, oneOf, openRecord, orElse, record, type Shaped, text } from '@/core/shape';
import { ownTextOf, SORRY } from '@/utils/errors/apiErrorToastAndEvent';

import { announceCustomer } from '../customer';
import { acceptUser } from './customerInForce';
import { AUTH_TYPES, useRawUserStore } from './useRawUserStore';

/** The steps of a login inside an onboarding flow. */
export const AUTHENTICATION_STEPS = { PHONE: 'PHONE', DETAILS: 'DETAILS', OTP: 'OTP' } as const;

/** Why a call of the login came to nothing. */
export function readLoginFailure(error: unknown) {
  const { answer, message, hasCustomerLeft } = readFailure(error);
  const ofBackEnd = answer?.message || ownTextOf(error);
  return {
    ofBackEnd,
    /** For the customer, and empty when they have left. */
    told: hasCustomerLeft ? '' : ofBackEnd || SORRY,
    /** For the reports. */
    message: ofBackEnd || message,
  };
}

async function post(url: string, body: object): Promise<IAnswer> {
  const answer = await postResource(url, body);
  // The back end also refuses with HTTP 200.
  if (answer.isError) throw new Error(answer.message);
  return answer;
}

export const sentOtp = record({
  /** The number has an account. */
  exists: flag,
  /** For an onboarding flow: the step that follows, and what the last one comes to. */
  action: oneOf(Object.values(AUTHENTICATION_STEPS)),
  authType: oneOf(Object.values(AUTH_TYPES)),
  message: filledText,
  a: orElse(text, ''),
  p: orElse(text, ''),
});
export type ISentOtp = Shaped<typeof sentOtp>;

/**
 * Has a password sent, and tells what the back end says of the number. `answerMessage` is for the login pages, the
 * `message` beside the next step for an onboarding flow.
 */
export async function requestOtp(body: object): Promise<ISentOtp & { answerMessage?: string }> {
  const { data, message } = await post(API_URL.SEND_OTP, body);
  const isResend = 'resend' in body && body.resend === true;
  const sent = sentOtp(data ?? (isResend ? {} : undefined));
  // The first answer without any would make a stranger of every customer.
  if (!sent) throw new Error();
  return { ...sent, answerMessage: message };
}

export const checkedOtp = record({
  isOTPValid: flag,
  user: needed(openRecord({ isLoggedIn: orElse(flag, true) })),
  refreshToken: text,
});

/**
 * Logs the customer in, and hands on first what the back end says to that. An onboarding flow is told of a good password
 * by the customer's record alone.
 */
export async function checkOtp(url: string, body: object, onValid?: (message?: string) => void): Promise<void> {
  const { data, message } = await post(url, body);
  const { isOTPValid = url === API_URL.AUTH_VERIFY_OTP, user, refreshToken } = checkedOtp(data) ?? {};
  if (!isOTPValid || !user?.isLoggedIn) throw new Error(message);
  onValid?.(message);
  await acceptUser({ ...user, refreshToken });
  useRawUserStore.getState().updateUserStore({ isUserHydration: false });
  void announceCustomer();
}
