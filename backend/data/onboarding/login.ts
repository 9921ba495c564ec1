import { mapValues } from 'es-toolkit';

import type { authSteps } from '@/screens/onboarding/steps/login/shape';
import type { SentStep } from '@/screens/onboarding/steps/step';

import type { Visitor } from './visitor.ts';

const link = (address: string, label: string) => `<a href="${address}?theme=app" action="WEBVIEW"><b>${label}</b></a>`;

/** What each step says. */
export const AUTH_STEPS_DATA = {
  PHONE: {
    bannerText: 'Phone Number',
    title: 'Enter Your Phone Number',
    subtitle: 'An OTP will be sent to this for confirmation',
    proceedButtonLabel: 'Get OTP',
  },
  DETAILS: {
    bannerText: 'More about you',
    title: 'Enter your details',
    subtitle: '',
    proceedButtonLabel: 'Proceed',
  },
  OTP: {
    bannerText: '',
    title: 'Verify Number',
    subtitle: 'OTP sent to __PHONE_NUMBER__',
    proceedButtonLabel: '',
    editButtonLabel: 'Edit',
    resendOTPLabel: "Didn't receive OTP?",
    resendOTPButtonLabel: 'Resend Now',
    resendTimerValue: 60,
  },
};

export function login({ origin }: Visitor) {
  const terms = link(`${origin}/terms-of-service`, 'Terms of Service');
  const privacy = link(`${origin}/privacy-policy`, 'Privacy Policy');
  return {
    type: 'AUTHENTICATION',
    data: {
      ...mapValues(AUTH_STEPS_DATA, (texts) => ({ ...texts, bannerImage: `${origin}/images/login.svg` })),
      termsAndPrivacyPolicyText: `By signing in you agree to our <br/>${terms} and ${privacy}`,
      source: 'onboarding',
    },
  } satisfies SentStep<typeof authSteps>;
}

export const BROKEN_LOGIN = {
  login: {
    type: 'AUTHENTICATION',
    enableSkip: true,
    data: {
      PHONE: { title: ['Log in'], bannerImage: 7, proceedButtonLabel: null, autoSubmitPhoneNumberEnabled: 'yes' },
      DETAILS: { fields: [null, { name: 'firstName', rules: { pattern: { value: '([' } }, props: 'wide' }] },
      OTP: { fields: 'otp', subtitle: null, resendTimerValue: 'soon' },
      termsAndPrivacyPolicyText: { text: 'Terms' },
      source: [],
    },
  },
};
