import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { standInBackButton } from '@testing/backButton';
import { connectCore } from '@testing/connectCore';
import { takeEvents } from '@testing/events';
import { createStandIn } from '@testing/standIn';

import { useAppConfigStore } from '@/config/appConfig';
import { navigationRef } from '@/core/navigation/navigationRef';
import { rootStackRouter } from '@/navigation/root-stack/stackRouter';
import { listenForMessages } from '@/platform/sms-retriever';
import { LoginStatus, useRawUserStore } from '@/session/user';
import { EVENT_MAP } from '@/utils/analytics';

import { AuthNavigator } from '.';

jest.mock('@/platform/sms-retriever', () => ({ listenForMessages: jest.fn(() => () => undefined) }));

const Stack = createNativeStackNavigator<ParamListBase>();
const router = rootStackRouter(() => [{ name: 'Home' }]);
const Page = () => null;

const standIn = createStandIn();

// React Navigation warns of each screen that nobody serves.
jest.spyOn(console, 'error').mockImplementation();

const pressBackButton = standInBackButton();

interface IVisit {
  below?: { name: string; params?: object }[];
  params?: object;
}

async function openLogin({ below = [{ name: 'Root' }], params }: IVisit = {}) {
  await render(
    <NavigationContainer ref={navigationRef} initialState={{ routes: below }}>
      <Stack.Navigator UNSTABLE_router={router}>
        {['Root', 'ContactSync', 'ProductPage', 'CheckoutInterstitial', 'WebPage'].map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
        <Stack.Screen name="Auth" component={AuthNavigator} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigationRef.navigate('Auth', params));
}

const openScreens = () => navigationRef.getRootState()?.routes.map(({ name, params }) => [name, params]);
const step = () => navigationRef.getCurrentRoute()?.name;
const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
const press = (label: string) => userEvent.press(screen.getByText(label));
const lastBody = () => standIn.requests.findLast(({ method }) => method === 'POST')?.body;

async function sendNumber(phoneNumber: string) {
  await type('phoneNumber', phoneNumber);
  await press('Get OTP');
}

async function giveDetails() {
  await screen.findByText('Enter Your Details');
  await type('firstName', 'Arjun');
  await type('lastName', 'Rao ');
  await type('email', 'rao@example.com');
  await press('Proceed');
}

async function enterOtp(otp: string) {
  await screen.findByText('Verify your number');
  await type('otp', otp);
}

const waitForLogin = () => waitFor(() => expect(screen.queryByText('Login')).toBeNull());

async function logIn() {
  await sendNumber('9000000000');
  await enterOtp('1234');
  await waitForLogin();
}

beforeEach(() => {
  connectCore(standIn);
  standIn.faults.clear();
  standIn.requests.length = 0;
  useRawUserStore.setState(useRawUserStore.getInitialState());
});

const SERUM = { name: 'ProductPage', params: { urlKey: 'serum' } };
const HOME = ['Root', { screen: 'Home', params: undefined }];

test('somebody new signs up and lands where they were going', async () => {
  const ways = { loginNavigationRoute: 'ProductPage', signUpNavigationRoute: 'ContactSync' };
  await openLogin({ params: { ...ways, navigationRouteParams: { sourceScreen: 'Home' } } });
  await sendNumber('+91 90000 00001');
  await giveDetails();
  await enterOtp('1234');
  await waitForLogin();
  expect(openScreens()).toEqual([
    ['Root', undefined],
    ['ContactSync', { sourceScreen: 'Home' }],
  ]);
  const details = { firstName: 'Arjun', lastName: 'Rao', email: 'rao@example.com' };
  expect(lastBody()).toMatchObject({ ...details, phoneNumber: '9000000001', otp: '1234', source: 'productpage' });

  const [kind, from] = [{ 'Logged In from': 'Regular Login' }, { Source: 'ProductPage' }];
  expect(await takeEvents()).toEqual([
    [EVENT_MAP.LOGIN, from],
    [EVENT_MAP.OTP_SEEN, { ...kind, ...from }],
    [EVENT_MAP.OTP_FILLED, { ...kind, ...from, a: 'sms' }],
    [EVENT_MAP.SIGNUP, kind],
    [EVENT_MAP.SIGNED_UP, { ...kind, ...from }],
  ]);
});

describe('after the login the customer goes', () => {
  test.each<[string, IVisit, unknown[]]>([
    ['home, when nobody names a screen', {}, [HOME]],
    ['home, when only the way after a sign-up is named', { params: { signUpNavigationRoute: 'ContactSync' } }, [HOME]],
    [
      'back to the screen that they came from, as it was',
      {
        below: [{ name: 'Root' }, SERUM],
        params: { loginNavigationRoute: 'ProductPage', IASelected: true, urlKey: undefined },
      },
      [
        ['Root', undefined],
        ['ProductPage', { urlKey: 'serum', IASelected: true }],
      ],
    ],
    [
      'to the product that they want to hear of',
      { params: { loginNavigationRoute: 'ProductPage', authParams: { urlKey: 'soap' } } },
      [
        ['Root', undefined],
        ['ProductPage', { urlKey: 'soap' }],
      ],
    ],
    [
      'just back, when the screen below waits for that',
      { below: [SERUM], params: { loginNavigationRoute: 'Home', shouldSkipSignUpOrLoginNavigation: true } },
      [['ProductPage', { urlKey: 'serum' }]],
    ],
    [
      'on from there, when the caller says so',
      {
        below: [SERUM],
        params: { loginNavigationRoute: 'ContactSync', shouldSkipSignUpOrLoginNavigation: true, frwdIfLogdIn: 'true' },
      },
      [
        ['ProductPage', { urlKey: 'serum' }],
        ['ContactSync', undefined],
      ],
    ],
    [
      'back from a screen that this app doesn’t have',
      { below: [SERUM], params: { loginNavigationRoute: 'NoSuchScreen' } },
      [['ProductPage', { urlKey: 'serum' }]],
    ],
  ])('%s', async (_, visit, expected) => {
    await openLogin(visit);
    await logIn();
    expect(openScreens()).toEqual(expected);
  });
});

test.each([
  ['true', 'ContactSync'],
  [true, 'Root'],
  [undefined, 'Root'],
])('with frwdIfLogdIn %p somebody who is logged in already gets to %s', async (frwdIfLogdIn, expected) => {
  useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: true } });
  await openLogin({ params: { loginNavigationRoute: 'ContactSync', frwdIfLogdIn } });
  expect(step()).toBe(expected);
  expect(await takeEvents()).toEqual([]);
});

test('details that were typed for another number stay behind', async () => {
  await openLogin();
  await sendNumber('9000000002');
  await giveDetails();
  await screen.findByText(/9000000002/);
  await press('Edit');
  expect(screen.getByTestId('phoneNumber').props.value).toBe('9000000002');
  await logIn();
  expect(Object.keys(lastBody() as object)).not.toContain('firstName');
});

test('a refused password can be tried again', async () => {
  await openLogin();
  await sendNumber('9000000000');
  await enterOtp('4321');
  await screen.findByText('This OTP is not right. Please check it and try again.');
  // Neither right nor refused.
  standIn.faults.set({ path: '/portal/auth/V2/verify-otp', kind: 'empty', times: 1 });
  await type('otp', '1234');
  await screen.findByText('Something went wrong. Please try again.');
  await press('Verify Number');
  await waitForLogin();
  expect(openScreens()).toEqual([HOME]);
});

test('a number that can’t be sent stays to be sent again', async () => {
  await openLogin();
  standIn.faults.set({ path: '/portal/auth/send-otp', kind: 'failing', times: 1 });
  await sendNumber('9000000000');
  await waitFor(() => expect(useRawUserStore.getState().currentLoginStatus).toBe(LoginStatus.ERROR));
  await press('Get OTP');
  await screen.findByText('Verify your number');
});

test('a number can go off by itself', async () => {
  useAppConfigStore.setState({ appConfig: { authConfig: { autoSubmitPhoneNumberEnabled: true } } });
  await openLogin();
  await type('phoneNumber', '900000000');
  expect(standIn.requests).toEqual([]);
  await type('phoneNumber', '9000000000');
  await screen.findByText('Verify your number');
  useAppConfigStore.setState({ appConfig: null });
});

test('the password is read from its message', async () => {
  await openLogin();
  await sendNumber('9000000000');
  await screen.findByText('Verify your number');
  const receive = jest.mocked(listenForMessages).mock.lastCall![0];
  await act(() => receive('Welcome back'));
  await act(() => receive('Your OTP is 1234. It holds for 10 minutes.'));
  await waitForLogin();
  expect(await takeEvents()).toContainEqual([EVENT_MAP.AUTOFILL_OTP, { Source: {}, 'Input Type': 'Autoread' }]);
});

describe('the back button', () => {
  test.each<[string, IVisit, unknown[]]>([
    ['leaves the login', { below: [SERUM] }, ['ProductPage']],
    ['leaves no interstitial that would open it again', { below: [SERUM, { name: 'CheckoutInterstitial' }] }, ['Root']],
    ['goes home from a consultation', { below: [SERUM], params: { fromPage: 'CONSULT' } }, ['Root']],
    ['goes home when the caller says so', { below: [SERUM], params: { setPrevPageAsInterstitial: true } }, ['Root']],
  ])('%s', async (_, visit, expected) => {
    await openLogin(visit);
    await pressBackButton();
    expect(openScreens()?.map(([name]) => name)).toEqual(expected);
  });

  test('goes one step back from the details, and out of the login from the password', async () => {
    await openLogin();
    await sendNumber('9000000003');
    await screen.findByText('Enter Your Details');
    await pressBackButton();
    expect(step()).toBe('Login');
    await press('Get OTP');
    await giveDetails();
    expect(step()).toBe('EnterOtp');
    await pressBackButton();
    expect(step()).toBe('Root');
  });

  test('has no swipe that would go around it, on any step', async () => {
    await openLogin();
    await sendNumber('9000000003');
    await giveDetails();
    const [, ...ofLogin] = screen.container.queryAll(({ type: kind }) => kind === 'RNSScreen');
    expect(ofLogin.map(({ props }) => props.gestureEnabled)).toEqual([false, false, false, false]);
  });

  test('only closes what has opened above the login', async () => {
    await openLogin();
    await act(() => navigationRef.navigate('WebPage'));
    await pressBackButton();
    expect(step()).toBe('Login');
  });
});
