import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';

import { API_URL } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import { navigationRef } from '@/core/navigation/navigationRef';
import { sendOtp, verifyOtp } from '@/session/user';
import { onAddToCartV2 } from '@/stores/cart';

import { ISHA, MEERA, ONE_TIME_PASSWORD, type Person } from '../../../backend/data/people.ts';

const logIn = ({ phoneNumber }: Person) =>
  act(async () => void sendOtp(phoneNumber).then(() => verifyOtp({ phoneNumber, otp: ONE_TIME_PASSWORD })));

async function lapse(app: MountedApp): Promise<void> {
  app.standIn.faults.set({ path: '/portal/growth/logs', kind: 'unauthorised', times: 1 });
  await act(async () => void fetchResource(API_URL.GROWTH_LOGS).catch(() => undefined));
  await app.until(() => expect(app.stack().at(-1)).toBe('Auth'));
}

test.each([
  ['logs in again', 'Shop', MEERA, 'Shop'],
  ['gives way to somebody else', 'Shop', ISHA, 'Shop'],
  ['goes on as a guest', 'Shop', undefined, 'Shop'],
  ['goes on as a guest, whom the tab would only ask again,', 'HabitHome', undefined, 'Home'],
  ['goes on as a guest, whom the tab would only ask again,', 'CommsHomePage', undefined, 'Home'],
  ['goes on as a guest, whom the tab would only ask again,', 'MyProfile', undefined, 'Home'],
])(
  'a customer whose login has lapsed and who %s finds the right tab again after "%s"',
  async (_, tab, customer, expected) => {
    const app = await mountApp({ customer: MEERA });
    await open('Root', { screen: tab });
    await lapse(app);
    if (customer) await logIn(customer);
    else await act(async () => navigationRef.goBack());
    await app.pass(3000);
    expect([app.stack(), app.route()?.name]).toEqual([['Root'], expected]);
  },
);

test('a customer whose login has lapsed finds the tab in front, not one that was opened before', async () => {
  const app = await mountApp({ customer: MEERA });
  for (const tab of [/^Coach, tab/, /^Home, tab/]) {
    await fireEvent.press(await screen.findByLabelText(tab));
    await app.pass(2000);
  }
  await lapse(app);
  await screen.findByText('Get OTP');
  await logIn(MEERA);
  await app.pass(3000);
  expect(app.route()?.name).toBe('Home');
});

test.each([
  ['Locker', 'Log my day', {}],
  ['HabitSummaryPage', 'Your habit summary', {}],
  ['HabitViewLogs', 'Your logs', {}],
  ['MyProfileContactUs', 'We are here to help', {}],
  ['UploadImages', 'Share Images with your Doctor', {}],
  ['WalletPayments', 'Pay online', { amount: 1000 }],
])('%s is there again after a login that had lapsed on it', async (name, text, params) => {
  const app = await mountApp({ customer: MEERA });
  await open(name, params);
  await screen.findByText(text);
  await lapse(app);
  await screen.findByText('Get OTP');
  await logIn(MEERA);
  await app.until(() => expect(app.route()?.name).toBe(name));
  await screen.findByText(text);
});

test('an order can be paid after a login that had lapsed on the payment page', async () => {
  const app = await mountApp({ customer: MEERA });
  await act(async () => void onAddToCartV2({ product: { sku: 'ZV1006' } }));
  await open('PaymentInterstitial');
  await screen.findByTestId('deliverTo');
  await lapse(app);
  await screen.findByText('Get OTP');
  await logIn(MEERA);
  await screen.findByTestId('deliverTo');
  await fireEvent.press(screen.getByTestId('pay-PHONEPE_GOKWIK'));
  await app.until(() => expect(app.route()?.name).toBe('PaymentLoading'));
});
