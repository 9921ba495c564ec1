import type { Sent } from '@/core/shape';
import type { checkedOtp, sentOtp } from '@/session/user/otpRequests';

import { ok, refuse } from '../../answers.ts';
import { newCustomers, userRecord } from '../../customers.ts';
import { MEERA, MEERAS_LINK_TOKEN, ONE_TIME_PASSWORD } from '../../data/people.ts';
import { record, textOf } from '../../requests.ts';
import type { Feature } from '../../site.ts';

/** By one-time password, or by a token that a link brought. */
export const login: Feature = ({ api, shared }) => {
  const customers = shared(newCustomers);
  /* The numbers whose message is on its way. */
  const expected = new Set<string>();
  let wrongCodes = 0;

  /** An onboarding flow is told its next step. Somebody new gets their password once they have given their details. */
  function nextStep(
    phoneNumber: string,
    { firstName, customerDetails, resend }: Record<string, unknown>,
  ): Sent<typeof sentOtp> {
    const isKnown = Boolean(customers.find(phoneNumber));
    const answer = { authType: isKnown ? 'LOGIN' : 'SIGN_UP', a: 'sms', p: phoneNumber.slice(-4) } as const;
    if (!isKnown && !(resend === true && expected.has(phoneNumber))) {
      const email = textOf(Object(customerDetails).email);
      if (!textOf(firstName)) return { ...answer, action: 'DETAILS', message: 'Tell us a little about yourself' };
      if (email && customers.findByEmail(email)) {
        return { ...answer, action: 'DETAILS', message: 'This email address belongs to another account.' };
      }
    }
    expected.add(phoneNumber);
    return { ...answer, action: 'OTP', message: 'Your OTP is on its way' };
  }

  api.post('/auth/send-otp', record, (c) => {
    const body = c.req.valid('json');
    const phoneNumber = textOf(body.phoneNumber);
    if (!/^[6-9]\d{9}$/.test(phoneNumber)) return refuse(c, 400, 'Please enter a valid mobile number.');
    if (body.screen === 'onboarding') return ok(c, nextStep(phoneNumber, body));
    expected.add(phoneNumber);
    const sent = { exists: Boolean(customers.find(phoneNumber)), a: 'sms' } satisfies Sent<typeof sentOtp>;
    return ok(c, sent, `OTP sent to ${phoneNumber}`);
  });

  api.on('POST', ['/auth/V2/verify-otp', '/auth/verify-otp'], record, (c) => {
    const { otp, phoneNumber: number, firstName, lastName, email } = c.req.valid('json');
    const phoneNumber = textOf(number);
    if (!expected.has(phoneNumber)) return refuse(c, 400, 'This OTP has expired. Please ask for a new one.');
    if (otp !== ONE_TIME_PASSWORD) {
      // The app has to bear a refusal in either form.
      return refuse(c, wrongCodes++ % 2 ? 200 : 400, 'This OTP is not right. Please check it and try again.');
    }

    expected.delete(phoneNumber);
    const details = { firstName: textOf(firstName), lastName: textOf(lastName), email: textOf(email) };
    const customer = customers.find(phoneNumber) ?? customers.signUp({ phoneNumber, ...details });
    const tokens = customers.logIn(customer);
    c.header('tljwt', tokens.tljwt);
    c.header('tlrefreshtoken', tokens.tlrefreshtoken);
    const { tlrefreshtoken: refreshToken } = tokens;
    return ok(c, { isOTPValid: true, user: userRecord(customer), refreshToken } satisfies Sent<typeof checkedOtp>);
  });

  api.get('/user/app-token-login', (c) => {
    const meera = customers.find(MEERA.phoneNumber);
    if (!meera || c.req.header('app_login') !== MEERAS_LINK_TOKEN) return refuse(c, 400, 'This link has expired.');
    return ok(c, customers.logIn(meera));
  });

  api.post('/auth/logout', (c) => {
    customers.logOut(c);
    return ok(c);
  });
};
