import { API_URL } from '@/config/apiUrl';
import { type IAnswer, postResource, readFailure } from '@/core/http';
import { filledText, flag, needed, oneOf, openRecord, orElse, record, type Shaped, text } from '@/core/shape';

import { announceCustomer } from '../customer';
import { acceptUser } from './customerInForce';
import { AUTH_TYPES, useRawUserStore } from './useRawUserStore';

/** The steps of a login inside an onboarding flow. */
export const AUTHENTICATION_STEPS = { PHONE: 'PHONE', DETAILS: 'DETAILS', OTP: 'OTP' } as const;

const NOT_SENT = "We couldn't send your OTP. Please try again.";
const NOT_CHECKED = "We couldn't check your OTP. Please try again.";

/** Why a call of the login came to nothing. The message is for the customer, and empty when they have left. */
export class LoginFailure extends Error {
  constructor(
    ownText: string,
    /** The back end's reason, where it gave one. */
    readonly ofBackEnd = '',
  ) {
    super(ofBackEnd || ownText);
  }
}

async function post(url: string, body: object, ownText: string): Promise<IAnswer> {
  const answer = await postResource(url, body).catch((error: unknown) => {
    const { answer: refusal, hasCustomerLeft } = readFailure(error);
    throw new LoginFailure(hasCustomerLeft ? '' : ownText, refusal?.message);
  });
  // The back end also refuses with HTTP 200.
  if (answer.isError) throw new LoginFailure(ownText, answer.message);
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

/** Has a password sent, and tells what the back end says of the number. Rejects with a `LoginFailure`. */
export async function requestOtp(body: object): Promise<ISentOtp> {
  const { data, message } = await post(API_URL.SEND_OTP, body, NOT_SENT);
  const isResend = 'resend' in body && body.resend === true;
  const sent = sentOtp(data ?? (isResend ? {} : undefined));
  // The first answer without any would make a stranger of every customer.
  if (!sent) throw new LoginFailure(NOT_SENT);
  return { ...sent, message: sent.message || message };
}

export const checkedOtp = record({
  isOTPValid: orElse(flag, true),
  user: needed(openRecord({ isLoggedIn: flag })),
  refreshToken: text,
});

/** Logs the customer in. Resolves to what the back end says to that, and rejects with a `LoginFailure`. */
export async function checkOtp(url: string, body: object): Promise<string | undefined> {
  const { data, message } = await post(url, body, NOT_CHECKED);
  const { isOTPValid, user, refreshToken } = checkedOtp(data) ?? {};
  const isLoggedIn = isOTPValid && user?.isLoggedIn && (await acceptUser({ ...user, refreshToken }));
  if (!isLoggedIn) throw new LoginFailure(NOT_CHECKED, message);
  useRawUserStore.getState().updateUserStore({ isUserHydration: false });
  void announceCustomer();
  return message;
}
