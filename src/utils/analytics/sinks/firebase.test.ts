import { logError } from '@/core/errors/logError';
import { cleverTap } from '@/platform/marketing/clevertap';
import { firebaseAnalytics } from '@/platform/marketing/firebase-analytics';

import { setCommonPropertyForCleverTapAndFirebase, trackRemoteMessageToFirebase } from './firebase';

jest.mock('@/core/errors/logError');

test("Firebase learns CleverTap's id of this phone, once there is one", () => {
  const offline = new Error('Offline');
  const getId = jest.spyOn(cleverTap, 'getCleverTapID');
  getId.mockImplementationOnce((callback) => callback(offline));
  setCommonPropertyForCleverTapAndFirebase();
  expect(logError).toHaveBeenCalledWith(offline, { context: 'setCommonPropertyForCleverTapAndFirebase' });
  getId.mockImplementationOnce((callback) => callback(null, 'ct-1'));
  setCommonPropertyForCleverTapAndFirebase();
  const [[, hearChange] = []] = cleverTap.takeCalls().filter(([operation]) => operation === 'whenIdChanges');
  (hearChange as (id: string) => void)('ct-2');
  expect(firebaseAnalytics.takeCalls()).toEqual([
    ['setUserProperty', 'ct_userId', 'ct-1'],
    ['setUserProperty', 'ct_userId', 'ct-2'],
  ]);
});

test('of a push message only its kind is reported', () => {
  const data = { category: 'order', subCategory: 'shipped', text: 'Your serum is on its way' };
  trackRemoteMessageToFirebase('notification_receive', { from: 'shop', data }, true);
  trackRemoteMessageToFirebase('notification_open', null);
  expect(firebaseAnalytics.takeCalls()).toEqual([
    [
      'logEvent',
      'notification_receive',
      { from: 'shop', isBackground: true, dataCategory: 'order', subCategory: 'shipped', platform: 'ios' },
    ],
    ['logEvent', 'notification_open', { isBackground: false, platform: 'ios' }],
  ]);
});
