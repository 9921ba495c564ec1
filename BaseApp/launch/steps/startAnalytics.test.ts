/*
 * Logs in two customers with a reset between them, and expects CleverTap to get a login call for
 * each, in that order.
 */
import { cleverTap } from '@/platform/marketing/clevertap';
import { resetCustomer } from '@/session/customer';
import { analytics } from '@/utils/analytics';

import { startAnalytics } from './startAnalytics';

test('whoever comes after a customer who has left is introduced anew', async () => {
  // Comes first, since it registers forgetCustomer for the reset below.
  startAnalytics();
  const login = (phoneNumber: string) => analytics.push({ user: { isLoggedIn: true, phoneNumber } });
  login('9000000001');
  await resetCustomer();
  login('9000000002');
  expect(cleverTap.takeCalls()).toMatchObject([
    ['onUserLogin', { Identity: '9000000001' }],
    ['onUserLogin', { Identity: '9000000002' }],
  ]);
});
