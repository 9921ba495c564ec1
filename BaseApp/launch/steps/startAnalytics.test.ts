import { cleverTap } from '@/platform/marketing/clevertap';
import { resetCustomer } from '@/session/customer';
import { analytics } from '@/utils/analytics';

import { startAnalytics } from './startAnalytics';

test('the services are told that a customer has left, and who comes after', async () => {
  startAnalytics();
  const login = (phoneNumber: string) => analytics.push({ user: { isLoggedIn: true, phoneNumber } });
  login('9000000001');
  await resetCustomer();
  login('9000000002');
  expect(cleverTap.takeCalls()).toMatchObject([
    ['onUserLogin', { Identity: '9000000001' }],
    ['onUserLogin', { Identity: expect.stringMatching(/-/) }],
    ['onUserLogin', { Identity: '9000000002' }],
  ]);
});
