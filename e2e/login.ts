import type { Page } from 'playwright-core';

import { ONE_TIME_PASSWORD } from '../backend/data/people.ts';

interface LoginForm {
  phoneNumber: string;
  /** The rest is for a number that is new. */
  firstName?: string;
  lastName?: string;
  email?: string;
}

export const logIn = (page: Page, form: LoginForm): Promise<void> =>
  page.evaluate(
    async (details) => {
      await testBridge.sendOtp(details.phoneNumber);
      await testBridge.verifyOtp(details);
    },
    { ...form, otp: ONE_TIME_PASSWORD },
  );

export const logOut = (page: Page): Promise<boolean> => page.evaluate(() => testBridge.logoutUser());
