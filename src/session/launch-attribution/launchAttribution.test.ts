/*
 * Pins down the two ways of reading a link: decoded for campaign parameters that will be encoded
 * again, and raw for the launch payload. The last group runs the payload with the phone's link and
 * the link service mocked, to fix which source wins.
 */
import { Linking } from 'react-native';

import { branch } from '@/platform/marketing/branch';

import {
  extractUTMParams,
  extractUTMParamsFromObject,
  getAppLaunchTrackingPayload,
  getQueryStringFromObject,
  getUrlQueryParams,
  readLinkParams,
} from '.';

// The last of two equal names wins, and "+" is read as a space. Names are matched by case, so
// "UTM_SOURCE" is left out. A path without a scheme doesn't parse and gives nothing.
test.each([
  ['https://x.example/?utm_source=a&page=2&utm_source=b+c%21', { utm_source: 'b c!' }],
  ['https://x.example/?my_int_cmp=1&UTM_SOURCE=2', { my_int_cmp: '1' }],
  ['/shop?utm_source=a', {}],
  ['', {}],
])('the campaign parameters of the link "%s"', (url, campaign) => {
  expect(extractUTMParams(url)).toEqual(campaign);
});

test('the campaign parameters of a record become a query', () => {
  // The last value ends in half of a surrogate pair, which a plain encodeURIComponent would throw
  // on. It has to come out as the replacement character, %EF%BF%BD.
  const params = { '~referring_link': 'x', utm_campaign: 'big sale', int_cmp: 'a&b', utm_term: 'cut\uD83D' };
  const campaign = extractUTMParamsFromObject(params);
  expect(getQueryStringFromObject({ ...campaign, appNav: true })).toBe(
    'utm_campaign=big%20sale&int_cmp=a%26b&utm_term=cut%EF%BF%BD&appNav=true',
  );
  expect(getQueryStringFromObject({})).toBe('');
});

test.each([
  [null, {}],
  ['zorvan://shop', {}],
  ['x?a=1%20&b=2=3&c', { a: '1%20', b: '2', c: undefined }],
  ['x?a=1?b=2', { a: '1' }],
])('the parameters of the link "%s" as they stand in it', (url, params) => {
  expect(getUrlQueryParams(url)).toEqual(params);
});

test('for requests that encode them they are decoded, however they were written', () => {
  // A "%" that starts no valid escape stays as it is, so "50%+off" becomes "50% off" instead of an
  // error.
  const params = readLinkParams('zorvan://?utm_term=50%+off&click_id=a%3D&referrer_id=%E2%82%B9');
  expect(params).toEqual({ utm_term: '50% off', click_id: 'a=', referrer_id: '₹' });
});

describe('how the app was launched', () => {
  const openedBy = (url: string | null) => jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(url);

  test('through its icon', async () => {
    openedBy(null);
    const text = expect.any(String);
    expect(await getAppLaunchTrackingPayload()).toEqual({
      version: text,
      build_version: text,
      app_version: text,
      app_bundle: text,
      launchLink: 'LAUNCH_THROUGH_ICON',
    });
  });

  test('through a link, whose parameters come last but for those of the link service', async () => {
    const launchLink = 'zorvan://shop?utm_source=a%20b&version=9&page=2';
    openedBy(launchLink);
    jest.spyOn(branch, 'getLatestReferringParams').mockResolvedValueOnce({ page: 3 });
    expect(await getAppLaunchTrackingPayload()).toMatchObject({
      launchLink,
      utm_source: 'a%20b',
      version: '9',
      page: 3,
    });

    // The phone still answers with the link here, so the empty record is due to the link service
    // alone.
    jest.spyOn(branch, 'getLatestReferringParams').mockRejectedValueOnce(new Error('No service'));
    expect(await getAppLaunchTrackingPayload()).toEqual({});
  });
});
