import { pickBy } from 'es-toolkit';

import { API_URL } from '@/config/apiUrl';
import { postResource } from '@/core/http';
import { filledText, flag, needed, oneOf, openRecord, orElse, record, type Shaped, text } from '@/core/shape';
import { announceCustomer } from '@/session/customer';
import { acceptUser, AUTH_TYPES, useRawUserStore } from '@/session/user';

import { AUTHENTICATION_STEPS, type IDetails } from './useAuthStore';

const screen = 'onboarding';
const FAILURE = 'Something went wrong please try again!';
const SENT = 'OTP Sent Successfully';

export const sendAnswer = record({
  /** The step that follows. */
  action: needed(oneOf(Object.values(AUTHENTICATION_STEPS))),
  authType: oneOf(Object.values(AUTH_TYPES)),
  message: orElse(filledText, SENT),
  a: orElse(text, ''),
  p: orElse(text, ''),
});
export type ISendAnswer = Shaped<typeof sendAnswer>;

const withMessage = record({ message: filledText });
const verifyAnswer = record({ user: needed(openRecord({ isLoggedIn: flag })), refreshToken: text });

/** The back end also refuses with HTTP 200. */
export class Refusal extends Error {}

async function post(url: string, body: object) {
  const answer = await postResource(url, body);
  if (answer.isError) throw new Refusal(answer.message || FAILURE);
  return answer;
}

async function send(body: object): Promise<ISendAnswer> {
  const { data, message } = await post(API_URL.SEND_OTP, body);
  const answer = sendAnswer(data);
  if (!answer) throw new Refusal(withMessage(data)?.message || message || FAILURE);
  return answer;
}

export const handlePhoneNumber = (phoneNumber: string) => send({ phoneNumber, screen, resend: false });

export const handleSendDetailsForSignUp = (phoneNumber: string, { firstName, lastName, email }: IDetails) =>
  send({ screen, phoneNumber, firstName, lastName, customerDetails: { email } });

/** Resolves to what the customer is told. */
export async function handleResendOtp(phoneNumber: string): Promise<string> {
  const { data } = await post(API_URL.SEND_OTP, { phoneNumber, resend: true, screen });
  return withMessage(data)?.message ?? SENT;
}

/** Logs the customer in, also when the step has been left meanwhile: the phone holds their tokens by then. */
export async function handleVerifyOtp(
  phoneNumber: string,
  otp: string,
  details: IDetails,
): Promise<string | undefined> {
  const body = { screen, phoneNumber, otp, ...pickBy({ ...details }, Boolean) };
  const { data, message } = await post(API_URL.AUTH_VERIFY_OTP, body);
  const { user, refreshToken } = verifyAnswer(data) ?? {};
  if (!user?.isLoggedIn || !(await acceptUser({ ...user, refreshToken }))) throw new Refusal(message || FAILURE);
  useRawUserStore.getState().updateUserStore({ isUserHydration: false });
  void announceCustomer();
  return message;
}
