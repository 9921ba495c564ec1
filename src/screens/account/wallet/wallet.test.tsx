import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { propertiesOf } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';
import { createStandIn } from '@testing/standIn';

import { navigationRef } from '@/core/navigation/navigationRef';
import { logoutUser, sendOtp, verifyOtp } from '@/session/user';
import { EVENT_MAP } from '@/utils/analytics';
import { loadWidgets } from '@/widgets/lazyWidget';

import { MEERA, ONE_TIME_PASSWORD } from '../../../../backend/data/people.ts';

const BALANCE = 'Current Wallet Balance ₹250';

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const pageRequests = ({ standIn }: MountedApp) => standIn.requests.filter(({ url }) => url.endsWith('/portal/wallet'));

test('the wallet and its transactions say that they failed, and "Try again" brings them', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/portal/wallet', kind: 'failing' });
  await open('MyProfileWallet');
  await screen.findByText('Something went wrong');
  app.standIn.faults.clear();
  await press('Try again');
  await screen.findByLabelText(BALANCE);

  app.standIn.faults.set({ path: '/portal/wallet/all-transactions', kind: 'failing', times: 1 });
  await press('View all');
  await press('Try again');
  await screen.findByText('+₹250');
  expect(app.route()?.name).toBe('MyProfileWalletTransactions');
});

test('a wallet that cannot be had anew gives way to the failure until the next try', async () => {
  const app = await mountApp({ customer: MEERA });
  await open('MyProfileWallet');
  await screen.findByLabelText(BALANCE);
  await press('View all');
  app.standIn.faults.set({ path: '/portal/wallet', kind: 'failing' });
  await act(async () => navigationRef.goBack());
  await screen.findByText('Try again');
  await app.pass(60_000);
  expect([screen.queryByLabelText(BALANCE), pageRequests(app).length]).toEqual([null, 2]);
  app.standIn.faults.clear();
  await press('Try again');
  await screen.findByLabelText(BALANCE);
});

test.each([
  ['MyProfileWallet', 'My Wallet'],
  ['MyProfileWalletTransactions', 'Transactions'],
])('%s without content shows nothing but its title', async (page, title) => {
  const standIn = standInAnswering({ wallet: [{ type: 'REFERRAL_BANNER' }], 'wallet/all-transactions': {} });
  const app = await mountApp({ customer: MEERA, standIn });
  await open(page);
  await app.pass(1000);
  expect(screen.queryAllByText(/\w/).map(({ props }) => props.children)).toEqual([title]);
  expect(screen.queryByLabelText('Loading')).toBeNull();
});

test('the wallet leaves out the referral banner that its page sends', async () => {
  await mountApp({ customer: MEERA });
  // Its code is there, so it would show together with the balance.
  await loadWidgets([{ type: 'REFERRAL_BANNER' }]);
  await open('MyProfileWallet');
  await screen.findByLabelText(BALANCE);
  expect(screen.queryByText('Refer a friend and earn ₹100')).toBeNull();
});

test('a card whose button has done its work offers it again with the next wallet', async () => {
  const action = { action: 'ENDPOINT', actionData: { endpointType: 'POST', endpointUrl: 'growth/log-day' } };
  const order = {
    titleSection: { title: 'Order 7' },
    footerSection: { button: { label: 'Text me', isEnable: true } },
    firstAction: action,
  };
  const wallet = [{ type: 'PROGRESS_TRACKER', data: { props: { data: order } } }];
  const app = await mountApp({ customer: MEERA, standIn: standInAnswering({ wallet }) });
  const isOffered = () => screen.queryByRole('button', { name: 'Text me', disabled: false }) !== null;
  await open('MyProfileWallet');
  await press('Text me');
  await app.pass(1000);
  expect(isOffered()).toBe(false);
  await open('Cart');
  await act(async () => navigationRef.goBack());
  await app.until(() => expect(isOffered()).toBe(true));
});

test('a guest can back out of the login, and sees the wallet after it', async () => {
  const app = await mountApp();
  await open('MyProfileWallet');
  await app.until(() => expect(app.stack()).toEqual(['Root', 'MyProfileWallet', 'Auth']));
  await act(async () => navigationRef.goBack());
  await app.pass(1000);
  expect(app.route()?.name).toBe('MyProfileWallet');
  expect(pageRequests(app)).toEqual([]);

  await press('Log in');
  const { phoneNumber } = MEERA;
  await app.pass(1000);
  void sendOtp(phoneNumber).then(() => verifyOtp({ phoneNumber, otp: ONE_TIME_PASSWORD }));
  await screen.findByLabelText(BALANCE);
});

test('as a tab it is asked anew at each visit, and opens no login from behind another tab', async () => {
  const standIn = createStandIn();
  const tabs = ['Home', 'MyProfileWallet'].map((name) => ({ name, label: name, isEnable: true }));
  standIn.configure({ bottomTabs: { initialRoute: 'Home', tabs } });
  const app = await mountApp({ customer: MEERA, standIn });
  for (const visits of [1, 2]) {
    await open('MyProfileWallet');
    await screen.findByLabelText(BALANCE);
    await app.until(() => expect(pageRequests(app)).toHaveLength(visits));
    await open('Home');
  }
  void logoutUser();
  await app.pass(2000);
  expect(app.stack()).toEqual(['Root']);
});

test('a card stays when its deletion fails, and goes when it succeeds', async () => {
  const app = await mountApp({ customer: MEERA });
  async function deleteVisa() {
    await fireEvent.press(await screen.findByLabelText('Delete Visa 4111-XXXXXXXX-1111'));
    await screen.findByText('Delete this card?');
    await fireEvent.press(screen.getByRole('button', { name: /^Delete$/ }));
  }
  await open('SavedPaymentMethods');
  app.standIn.faults.set({ path: '/portal/wallet/delete-card', kind: 'failing', times: 1 });
  await deleteVisa();
  await screen.findByText('Failed To Delete Card');
  app.standIn.faults.set({ path: '/portal/wallet/delete-card', kind: 'slow', delay: 2000 });
  await deleteVisa();
  await screen.findByLabelText('Loading');
  expect(screen.queryAllByText(/^(Salary card|Delete this card\?)$/)).toEqual([]);
  await app.until(() => screen.getByText('Card Deleted'));
  await screen.findByText('American Express 3782-XXXXXXX-0005');
  expect(screen.queryByText('Salary card')).toBeNull();
  const views = await propertiesOf(EVENT_MAP.VIEWED_CARDS);
  expect(views).toMatchObject([{ 'Number of Saved Cards': 2 }, { 'Number of Saved Cards': 1 }]);
});

test('cards that could not be had are not called none', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/portal/*', kind: 'failing' });
  await open('SavedPaymentMethods');
  await screen.findByText('Something went wrong');
  app.standIn.faults.clear();
  await press('Try again');
  expect(await screen.findByText('Salary card')).toBeVisible();
});
