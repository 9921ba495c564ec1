import { spoil, WRONG } from '@testing/spoil';

import type { IAppConfig } from '@/config/appConfig';

import { readAuthTexts } from './authTexts';

const configured: IAppConfig = {
  login: { mobileNumberPattern: String.raw`^9\d{9}$` },
  authConfig: {
    defaultConfig: {
      login: { title: 'Hello', cta: { label: 'Next' }, bannerImage: 'https://images.example.com/hello.svg' },
      enterDetails: { firstNameWithCharacterPattern: '[' },
    },
  },
};

test('the configuration’s texts and patterns take the place of our own', () => {
  const { login, enterOtp, enterDetails } = readAuthTexts(configured, false);
  expect(login).toMatchObject({ title: 'Hello', cta: { label: 'Next' }, mobileNumberPattern: String.raw`^9\d{9}$` });
  expect(enterOtp).toMatchObject({ title: 'Verify your number', cta: { label: 'Verify Number' } });
  expect(enterDetails).toMatchObject({
    cta: { label: 'Proceed' },
    firstNameWithCharacterPattern: String.raw`^[A-Za-z\s]+$`,
  });
});

test('a consultation without texts has our own', () => {
  expect(readAuthTexts(configured, true)).toMatchObject({ login: { title: 'Enter Your Phone Number' } });
});

test.each(WRONG)('with %j anywhere in the configuration the login still works', (wrong) => {
  for (const appConfig of spoil(configured, wrong).slice(1)) {
    const { login, enterOtp, enterDetails } = readAuthTexts(appConfig as IAppConfig, false);
    for (const { cta } of [login, enterOtp, enterDetails]) expect(cta.label).toMatch(/./);
    expect(() => new RegExp(login.mobileNumberPattern)).not.toThrow();
  }
});
