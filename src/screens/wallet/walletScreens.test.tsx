import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';
import { mixpanel } from '@/platform/marketing/mixpanel';
import { sendOtp, verifyOtp } from '@/session/user';

import { MEERA, ONE_TIME_PASSWORD } from '../../../backend/data/people.ts';

const PAGE = '/portal/wallet/get-digital-wallet-json';
const METHODS = '/portal/wallet/payments';
const CARDS = '/portal/wallet/list-cards';
const LENDERS = '/portal/wallet/eligibility';

const asked = ({ standIn }: MountedApp, path: string) => standIn.requests.filter((it) => it.path === path);
/**
 * A function, so that each use looks the field up afresh. It waits until the field is there, which
 * makes it the sign that the page has its data as well.
 */
const field = () => screen.findByLabelText('Amount');

test('the recharge screen opens with the amount of its route, or else with the chosen option', async () => {
  const app = await mountApp({ customer: MEERA });
  // The number 5000 is taken over as it is. "abc" is no amount, so the option chosen by default,
  // 2000, has to fill the field.
  for (const [rechargeAmount, amount] of [
    [5000, '5000'],
    ['abc', '2000'],
  ]) {
    await open('WalletRecharge', { rechargeAmount });
    await app.until(async () => expect((await field()).props.value).toBe(amount));
    // `getByRole` throws on a second match, so this also holds that no other option is checked.
    expect(screen.getByRole('radio', { checked: true }).props.accessibilityLabel).toBe(`₹${amount}`);
    // Leaves the screen, so that the next round opens it with its own route parameter.
    await act(async () => navigationRef.goBack());
  }
});

test('the recharge screen asks once for the cards, and the lenders again for a new amount', async () => {
  const app = await mountApp({ customer: MEERA });
  await open('WalletRecharge');
  await field();
  // Gives the requests for the first amount time to go out. Without the pause 700 could replace
  // 2000 before the lenders were asked about it.
  await app.pass(2000);
  await fireEvent.changeText(await field(), '700');
  await app.pass(2000);
  expect(asked(app, CARDS)).toHaveLength(1);
  // The arrays must agree in length too: one request for the default of 2000, one for the typed
  // 700, in that order.
  expect(asked(app, LENDERS).map(({ body }) => body)).toMatchObject([{ amount: 2000 }, { amount: 700 }]);
  // One request with an empty query: this screen asks for the ways to pay without an amount, and
  // typing 700 doesn't make it ask again.
  expect(asked(app, METHODS).map(({ url }) => new URL(url).search)).toEqual(['']);
});

test('the EMI button waits for its section, and stays, switched off, above the maximum', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: METHODS, kind: 'slow', delay: 3000 });
  await open('WalletRecharge', { rechargeAmount: '3000' });
  // The page is up while the slow answer is still out. Without this wait the next check would also
  // pass on an empty screen.
  await screen.findByText('₹3150');
  expect(screen.queryByText('No Cost EMI')).toBeNull();
  await app.until(() => screen.getByText('No Cost EMI'));
  await fireEvent.changeText(await field(), '10001');
  // `getByRole` throws when the button is gone, so this holds both that it stays and that it can't
  // be pressed.
  expect(screen.getByRole('button', { name: /No Cost EMI/ })).toBeDisabled();
});

test('the recharge screen tells why it has no EMI button', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: METHODS, kind: 'failing' });
  await open('WalletRecharge', { rechargeAmount: '3000' });
  await app.until(() => expect(screen.getByText(/Something went wrong/)).toBeVisible());
});

test.each(['WalletInternal', 'WalletRecharge'])('%s asks again at a return after a failure', async (name) => {
  const app = await mountApp({ customer: MEERA });
  // Only one answer is dropped, so the request made at the return gets through.
  app.standIn.faults.set({ path: PAGE, kind: 'dropped', times: 1 });
  await open(name);
  await screen.findByText('Sorry, Something went wrong!');
  expect(screen.queryByText('Try again')).toBeNull();
  await open('ContactSync');
  await act(async () => navigationRef.goBack());
  await app.until(() => expect(screen.queryByText('Sorry, Something went wrong!')).toBeNull());
  // A screen that is loading shows no error either. Only the field proves that the record has
  // come.
  await field();
});

test('a balance that can’t be had is no 0', async () => {
  const app = await mountApp({ customer: MEERA });
  // The launch runs with a working back end; the balance starts to fail only afterwards.
  await app.pass(5000);
  app.standIn.faults.set({ path: '/portal/wallet/display-wallet-points', kind: 'failing' });
  await open('WalletRecharge');
  await field();
  // The pattern matches nothing but an empty text: the element is there, with neither a 0 nor an
  // older balance in it.
  await app.until(() => expect(screen.getByTestId('walletBalanceAmount')).toHaveTextContent(/^$/));
  await open('WalletInternal');
  await field();
  expect(screen.queryByText('0')).toBeNull();
});

test('the skeleton comes before the error page, also for a record without keys', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: PAGE, kind: 'slow', delay: 3000 });
  await open('WalletInternal');
  await screen.findByTestId('wallet-skeleton');
  await act(async () => navigationRef.goBack());
  // Longer than the delay of 3000, so the slow answer is over before the next fault is set.
  await app.pass(5000);
  // This answer does arrive, but `useWalletRechargePageStaticData` turns an empty record into
  // `undefined`, so it must end like a failure and not as an endless skeleton.
  app.standIn.faults.set({ path: PAGE, kind: 'empty' });
  await open('WalletInternal');
  await app.until(() => expect(screen.getByText('Sorry, Something went wrong!')).toBeVisible());
});

test('a guest logs in before paying, and is asked for nothing that needs a login', async () => {
  const app = await mountApp();
  await open('WalletRecharge');
  await screen.findByText('₹2100');
  await fireEvent.press(screen.getByText('Add Money'));
  await app.until(() => expect(app.stack()).toEqual(['Root', 'WalletRecharge', 'Auth']));
  expect(asked(app, METHODS)).toEqual([]);

  const { phoneNumber } = MEERA;
  await app.pass(1000);
  // Logs in through the session's own functions instead of the form. `void` keeps `act` from
  // waiting for the whole login; the `until` below does that.
  await act(async () => void sendOtp(phoneNumber).then(() => verifyOtp({ phoneNumber, otp: ONE_TIME_PASSWORD })));
  // Auth is gone and the payment has taken its place, so going back leads to the recharge screen
  // and not to a login that is done.
  await app.until(() => expect(app.stack()).toEqual(['Root', 'WalletRecharge', 'WalletPayments']));
  await app.until(() => screen.getByText('₹2,100'));
});

test.each<[string, object, string, string, string[]]>([
  ['WalletInternal', {}, '₹5000', 'Proceed To Pay', ['Wallet Viewed']],
  [
    'WalletRecharge',
    { rechargeAmount: 700 },
    'Get ₹5500 in your wallet',
    'Add Money',
    ['Wallet Viewed', 'Wallet Viewed With Amount'],
  ],
])('%s reports each step once, and a double press opens one payment', async (name, params, offer, label, views) => {
  const app = await mountApp({ customer: MEERA });
  // Spying on a method twice gives the same mock, so without the clearing the calls of an earlier
  // row could be counted here.
  const track = jest.spyOn(mixpanel, 'track').mockClear();
  await open(name, params);
  await fireEvent.press(await screen.findByText(offer));
  const button = screen.getByText(label);
  await fireEvent.press(button);
  // The second press follows before the first has had time to show its effect beyond the button.
  await fireEvent.press(button);
  await app.pass(2000);
  expect(app.stack()).toEqual(['Root', name, 'WalletPayments']);
  const steps = track.mock.calls.filter(([event]) => /^(Wallet|Payment Checked)/.test(event));
  expect(steps.map(([event]) => event)).toEqual([
    ...views,
    'Wallet Offer Clicked',
    'Wallet Proceed To Pay Clicked',
    'Payment Checked',
  ]);
  // The last three events skip the views, whose number differs by row. The amount's key and type
  // vary by event, hence the two spellings and `Number`. For the recharge screen 5000 proves that
  // the pressed offer has replaced the 700 of the route.
  expect(steps.slice(-3).map(([, told]) => Number(told?.amount ?? told?.AMOUNT))).toEqual([5000, 5000, 5000]);
});

test('the payment screen offers another try once its request has failed, and not before', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: METHODS, kind: 'slow', delay: 3000 });
  await open('WalletPayments', { amount: 500 });
  // After 1000 of 3000 the request is still out, so there is nothing to try again yet.
  await app.pass(1000);
  expect(screen.queryByText('Try again')).toBeNull();
  app.standIn.faults.set({ path: METHODS, kind: 'failing' });
  // Another amount has another query key in `useWallet`, so this opening sends a request of its
  // own, which meets the new fault.
  await open('WalletPayments', { amount: 700 });
  await app.until(() => screen.getByText('Try again'));
  expect(screen.getAllByText(/^Something went wrong/)).toHaveLength(2);
  // Has to come before the press, or the new try would fail like the last.
  app.standIn.faults.clear();
  await fireEvent.press(screen.getByText('Try again'));
  await app.until(() => expect(screen.getAllByText('₹700')).not.toHaveLength(0));
});

test('a way to pay that doesn’t say what for pays for the top-up, and not for the cart', async () => {
  // The section names no request type, so the "wallet" expected below must come from the screen.
  const sections = [{ sectionType: 'solo', method: 'MOBIKWIK', shouldShow: true }];
  const app = await mountApp({ customer: MEERA, standIn: standInAnswering({ 'wallet/payments': { sections } }) });
  await open('WalletPayments', { amount: 500 });
  await fireEvent.press(await screen.findByTestId('pay-MOBIKWIK'));
  await app.pass(500);
  expect(asked(app, '/portal/payment/request')).toMatchObject([
    { body: { paymentRequest: { requestType: 'wallet', amount: 500 } } },
  ]);
});

test.each([{}, { amount: '0' }, { amount: 'all' }])('the payment screen closes when opened with %j', async (params) => {
  const app = await mountApp({ customer: MEERA });
  await open('WalletPayments', params);
  await app.until(() => expect(app.stack()).toEqual(['Root']));
  // The amount is judged before anything is asked for, so a missing, zero or unreadable one costs
  // no request.
  expect(asked(app, METHODS)).toEqual([]);
});

// Each row has the route's parameters, the stack they lead to and the parameters that arrive. An
// `amount` in `successScreenParams` wins over the outer one, 900 over 700, and an unknown screen
// leads back to Root.
test.each<[object, string[], object]>([
  [{ successScreen: 'WalletPayments', amount: 700 }, ['Root', 'WalletPayments'], { amount: 700 }],
  [
    { successScreen: 'WalletPayments', amount: 700, successScreenParams: { amount: 900 } },
    ['Root', 'WalletPayments'],
    { amount: 900 },
  ],
  [{ successScreen: 'Nowhere' }, ['Root'], {}],
])('the interstitial hands over %j, although its calls fail', async (params, stack, handed) => {
  const app = await mountApp({ customer: MEERA });
  for (const path of [CARDS, LENDERS]) app.standIn.faults.set({ path, kind: 'failing' });
  await open('WalletPaymentInterstitial', params);
  await app.until(() => expect(app.stack()).toEqual(stack));
  // `toMatchObject` refuses `undefined`. The spread turns a route without parameters into an empty
  // object, as the last row needs.
  expect({ ...app.route()?.params }).toMatchObject(handed);
});
