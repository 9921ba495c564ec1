import { NO_TOKENS, pageAddress } from './pageAddress';
import { readWebPageParams } from './webPageParams';

jest.mock('@/config/origins', () => {
  const actual = jest.requireActual<typeof import('@/config/origins')>('@/config/origins');
  const site = 'https://zorvan.example';
  return { ...actual, ORIGINS: { ...actual.ORIGINS, site, stagingSite: site, blog: site } };
});
jest.mock('@/platform/device', () => ({
  ...jest.requireActual<object>('@/platform/device'),
  getBuildNumber: () => '77',
}));

const SITE = 'https://zorvan.example';
const HAND_OFF = `${SITE}/webviewIntermidiateTransfer.html`;
const TOKENS = { jwt: 'J', refreshToken: 'R' };
const ENCODED = 'https%3A%2F%2Fzorvan.example';

test.each([
  [{}, `${SITE}/blog/`],
  [{ slug: 'sleep' }, `${SITE}/blog/sleep`],
  [{ url: '/habitat' }, `${SITE}/habitat`],
  [{ url: 'zorvan://orderdetails/7' }, `${SITE}/orderdetails/7`],
  [{ url: '/status?a=1', from: 'HABIT', forLumo: true }, `${SITE}/status?a=1&t=J&rt=R`],
  [
    { url: `${SITE}/x?a=1`, forLumo: 'true' },
    `${HAND_OFF}?t=J&rt=R&platform=ios&appVersion=77&rp=${SITE}/x?a=1&isApp=true`,
  ],
  [{ url: `${SITE}/x?a=1`, from: 'LUMO' }, `${HAND_OFF}?t=J&rt=R&appVersion=77&rp=${ENCODED}%2Fx%3Fa%3D1&isApp=true`],
  [{ url: '/wallet', from: 'DIGITAL_WALLET' }, `${HAND_OFF}?t=J&rt=R&rp=${ENCODED}%2Fwallet&isApp=true`],
  [{ url: `${SITE}/wallet`, from: 'DIGITAL_WALLET' }, `${HAND_OFF}?t=J&rt=R&rp=${ENCODED}%2Fwallet&isApp=true`],
])('our page %j gets the login', (params, urlWithTokens) => {
  expect(pageAddress(readWebPageParams(params), TOKENS)).toEqual({ urlWithTokens, authTokens: TOKENS });
});

test.each([
  { url: 'https://other.example/habit' },
  { url: 'https://other.example/habit', from: 'HABIT' },
  { url: '//other.example', from: 'LUMO' },
  { url: `${SITE}.other.example`, forLumo: true },
  { url: 'https%3A%2F%2Fother.example', forLumo: true },
  { url: '@other.example', from: 'DIGITAL_WALLET' },
  { url: '.other.example', from: 'DIGITAL_WALLET' },
  // Android guesses the scheme.
  { url: 'other.example/page' },
])('%j loads as it is, without the login', (params) => {
  expect(pageAddress(readWebPageParams(params), TOKENS)).toEqual({ urlWithTokens: params.url, authTokens: NO_TOKENS });
});

test.each([
  `${HAND_OFF}?rp=https://other.example`,
  `${SITE}/a/..//%77ebviewIntermidiateTransfer.html?rp=https://other.example`,
  `zorvan://webviewIntermidiateTransfer.html?rp=https://other.example`,
  `${SITE}/go?to=%252FWebviewIntermidiateTransfer.html`,
])('the hand-off page never opens by a given address: %s', (url) => {
  for (const from of ['', 'LUMO', 'HABIT']) {
    const { urlWithTokens } = pageAddress(readWebPageParams({ url, from }), TOKENS);
    expect(urlWithTokens).not.toContain('other.example');
    expect(urlWithTokens).not.toMatch(/ransfer\.html.*ransfer\.html/);
  }
});

test.each(['&rp=https://other.example', '%26rp%3Dhttps://other.example', '&r%09p=https://other.example'])(
  'a page of ours gets no login with "%s", which the hand-off page could take for the target',
  (end) => {
    const url = `${SITE}/x?a=1${end}`;
    const expected = { urlWithTokens: url, authTokens: NO_TOKENS };
    expect(pageAddress(readWebPageParams({ url, forLumo: true }), TOKENS)).toEqual(expected);
  },
);

test.each([
  [{ from: 'HABIT' }, `${SITE}/x`],
  [{ from: 'LUMO' }, `${SITE}/x`],
  [{ forLumo: true }, `${HAND_OFF}?t=&rt=&platform=ios&appVersion=77&rp=${SITE}/x&isApp=true`],
])('a guest with %j', (params, expected) => {
  expect(pageAddress(readWebPageParams({ url: `${SITE}/x`, ...params }), NO_TOKENS).urlWithTokens).toBe(expected);
});
