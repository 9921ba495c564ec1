/*
 * Signs a customer in or out through the page's `testBridge`, or goes through the login screens
 * instead; both ways in use the same `ONE_TIME_PASSWORD`.
 */
import type { Page } from 'playwright-core';

import { ONE_TIME_PASSWORD } from '../backend/data/people.ts';
import { shown } from './fields.ts';
import { type Customer, type LoginForm, waitForLaunch } from './journey.ts';

export async function logIn(page: Page, form: LoginForm): Promise<void> {
  await waitForLaunch(page);
  // `otp` stands after the spread, so it wins over one that the form brings.
  await page.evaluate((details) => testBridge.logIn(details), { ...form, otp: ONE_TIME_PASSWORD });
}

export const logOut = (page: Page): Promise<boolean> => page.evaluate(() => testBridge.logoutUser());

/** Goes through the login's own screens with a number that is known. */
export async function passLogin(customer: Customer, phoneNumber: string): Promise<void> {
  await shown(customer, 'phoneNumber').fill(phoneNumber);
  await customer.tap('Get OTP');
  await shown(customer, 'otp').fill(ONE_TIME_PASSWORD);
}
