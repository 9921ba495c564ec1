import type { Page } from 'playwright-core';

import { ONE_TIME_PASSWORD } from '../backend/data/people.ts';
import { waitForLaunch } from './journey.ts';

export interface LoginForm {
  phoneNumber: string;
  /** The rest is for a number that is new. */
  firstName?: string;
  lastName?: string;
  email?: string;
}

export async function logIn(page: Page, form: LoginForm): Promise<void> {
  await waitForLaunch(page);
  await page.evaluate((details) => testBridge.logIn(details), { ...form, otp: ONE_TIME_PASSWORD });
}

export const logOut = (page: Page): Promise<boolean> => page.evaluate(() => testBridge.logoutUser());
