import { pickBy } from 'es-toolkit';

import { API_URL } from '@/config/apiUrl';
import { checkOtp, LoginFailure, requestOtp } from '@/session/user';

import type { IDetails } from './useAuthStore';

// The back end answers this screen with the step that follows.
const screen = 'onboarding';
const SENT = 'OTP Sent Successfully';

async function askForStep(body: object) {
  const { action, message, ...sent } = await requestOtp(body);
  if (!action) throw new LoginFailure("We can't log you in here. Please try again.", message);
  return { ...sent, action, message: message || SENT };
}
export type INextStep = Awaited<ReturnType<typeof askForStep>>;

export const handlePhoneNumber = (phoneNumber: string): Promise<INextStep> =>
  askForStep({ phoneNumber, screen, resend: false });

export const handleSendDetailsForSignUp = (phoneNumber: string, { firstName, lastName, email }: IDetails) =>
  askForStep({ screen, phoneNumber, firstName, lastName, customerDetails: { email } });

/** Resolves to what the customer is told. */
export async function handleResendOtp(phoneNumber: string): Promise<string> {
  const { message } = await requestOtp({ phoneNumber, resend: true, screen });
  return message || SENT;
}

export const handleVerifyOtp = (phoneNumber: string, otp: string, details: IDetails): Promise<string | undefined> =>
  checkOtp(API_URL.AUTH_VERIFY_OTP, { screen, phoneNumber, otp, ...pickBy({ ...details }, Boolean) });
