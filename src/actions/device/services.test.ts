/*
 * Exercises the sharing, mail and launcher icon hooks with the system's side mocked, above all
 * where the device refuses or lacks something. What the customer would read is caught by a toast
 * host that writes into a list.
 */
import { renderHook } from '@testing-library/react-native';
import { Linking, Platform, Share as systemShare } from 'react-native';

import { mountToastHost } from '@/core/toast';
import { getAppIconModule } from '@/platform/app-icon';

import { useAppIcon, useSendEmail, useShare } from '.';

jest.mock('@/platform/app-icon');

const toasts: string[][] = [];
// Mounted once for all tests and tied to this one array.
mountToastHost({ show: ({ type, text1 }) => void toasts.push([type, text1]) });
const openURL = jest.spyOn(Linking, 'openURL');
const share = jest.spyOn(systemShare, 'share');

beforeEach(() => {
  jest.clearAllMocks();
  // Emptied in place, because the toast host keeps writing to the same array.
  toasts.length = 0;
  // Android is set for each test: the address is shared as text there, and the icon's success
  // toast appears only there.
  jest.replaceProperty(Platform, 'OS', 'android');
});

// Dismissing the sheet and failing to open it must both end in the second callback, and a
// rejection must not reach the caller.
test.each<[string, () => Promise<{ action: string }>, string]>([
  ['shares', async () => ({ action: systemShare.sharedAction }), 'shared'],
  ['changes their mind', async () => ({ action: systemShare.dismissedAction }), 'not shared'],
  ['has no app for it', () => Promise.reject(new Error('No app')), 'not shared'],
])('a customer who %s', async (_, choose, outcome) => {
  const { genericShare } = (await renderHook(useShare)).result.current;
  share.mockImplementation(choose as never);
  const told: string[] = [];
  const product = { title: 'Share Product', url: 'https://zorvan.example/dp/serum' };
  await genericShare(
    product,
    () => told.push('shared'),
    () => told.push('not shared'),
  );
  // Comparing the whole list also shows that just one of the two callbacks ran, and only once.
  expect(told).toEqual([outcome]);
  // Android would leave out an address that stands beside the text.
  expect(share).toHaveBeenCalledWith({ title: 'Share Product', message: product.url });
});

test('without a mail app the customer learns why nothing opens', async () => {
  const { sendSupportEmail } = (await renderHook(useSendEmail)).result.current;
  // Rejects once, as if no app took the mailto link.
  openURL.mockRejectedValueOnce(new Error('No app'));
  await sendSupportEmail();
  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/^mailto:/));
  expect(toasts).toEqual([['bad', 'Make sure you have the email app installed on your device']]);
});

test('the launcher icon changes where the build has the module for it', async () => {
  const { updateAppIcon, getAppIcon } = (await renderHook(useAppIcon)).result.current;
  // An empty module stands for a build without icon support: changing is a silent no-op and
  // reading gives undefined.
  jest.mocked(getAppIconModule).mockReturnValue({});
  await updateAppIcon({ newIcon: 'gold' });
  expect([toasts, await getAppIcon()]).toEqual([[], undefined]);

  // The first change succeeds and the second rejects, so the same call yields one good toast and
  // then one bad.
  const changeIcon = jest.fn().mockResolvedValueOnce(undefined).mockRejectedValueOnce(new Error('Same icon'));
  jest.mocked(getAppIconModule).mockReturnValue({ changeIcon, getIcon: async () => 'gold' });
  await updateAppIcon({ newIcon: 'gold' });
  await updateAppIcon({ newIcon: 'gold' });
  expect(toasts).toEqual([
    ['good', 'Icon Updated Successfully!'],
    ['bad', 'Icon Already In Use'],
  ]);
  expect(await getAppIcon()).toBe('gold');
});
