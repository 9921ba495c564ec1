import { pickBy } from 'es-toolkit';

import { API_URL } from '@/config/apiUrl';
import { checkOtp, requestOtp } from '@/session/user';

import { useAuthCall } from './useAuthCall';
import type { IDetails } from './useAuthStore';

// The back end answers this screen with the step that follows.
const screen = 'onboarding';
const SENT = 'OTP Sent Successfully';

async function askForStep(body: object) {
  const { action, message, answerMessage, ...sent } = await requestOtp(body);
  if (!action) throw new Error(message || answerMessage);
  return { ...sent, action, message: message || SENT };
}
export type INextStep = Awaited<ReturnType<typeof askForStep>>;

export const useAuthCheckPhoneNumber = () =>
  useAuthCall((phoneNumber: string) => askForStep({ phoneNumber, screen, resend: false }));

export const useAuthSendDetailsForSignUp = () =>
  useAuthCall(({ phoneNumber, firstName, lastName, email }: IDetails & { phoneNumber: string }) =>
    askForStep({ screen, phoneNumber, firstName, lastName, customerDetails: { email } }),
  );

/** Is answered with what the customer is told. */
export const useAuthResendOtp = () =>
  useAuthCall(async (phoneNumber: string) => {
    const { message } = await requestOtp({ phoneNumber, resend: true, screen });
    return message || SENT;
  });

interface IVerification extends IDetails {
  phoneNumber: string;
  otp: string;
}

/** What follows the login belongs to the request, because the login itself ends the step that asks. */
export const useAuthVerifyOtpForExistingUser = (onValid: (message?: string) => void, onLogin: () => void) =>
  useAuthCall(async ({ phoneNumber, otp, ...details }: IVerification) => {
    const body = { screen, phoneNumber, otp, ...pickBy(details, Boolean) };
    await checkOtp(API_URL.AUTH_VERIFY_OTP, body, onValid);
    onLogin();
  });
