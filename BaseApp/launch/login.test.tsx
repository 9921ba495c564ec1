import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInWith } from '@testing/answering';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { buttonStep, flowOf, startFlow } from '@testing/onboarding';
import { createPhone } from '@testing/phone';
import { createStandIn } from '@testing/standIn';
import { noop } from 'es-toolkit';

import { API_URL } from '@/config/apiUrl';
import { BRAND_CONFIG } from '@/config/brand';
import { fetchResource } from '@/core/http';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { getTokens } from '@/core/storage/identifiers';
import { LOCAL_STORAGE_KEYS, STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredRecord } from '@/core/storage/readStoredRecord';
import { checkIsLoggedIn, fetchUser, logoutUser, useRawUserStore } from '@/session/user';

import { MEERA, MEERAS_LINK_TOKEN, ONE_TIME_PASSWORD, type Person, TARA } from '../../backend/data/people.ts';

const NO_LOGIN = { jwtToken: '', refreshToken: '' };
const ADDRESSES = '/portal/address/V2';
const USER = { path: '/portal/user', method: 'GET' } as const;

async function launch(customer?: Person): Promise<MountedApp> {
  const standIn = createStandIn();
  standIn.configure({ unAuthorizedRegex: 'address' });
  const app = await mountApp({ customer, standIn });
  await app.until(() => expect(useRawUserStore.getState().initialHydrationDone).toBe(true));
  return app;
}

const ask = (url: string = API_URL.USER_ADDRESS) => act(() => fetchResource(url).then(noop, noop));
const routeKeys = () => navigationRef.getRootState()?.routes.map(({ key }) => key) ?? [];

async function logIn(app: MountedApp, { phoneNumber }: Person): Promise<void> {
  await fireEvent.changeText(await screen.findByTestId('phoneNumber'), phoneNumber);
  await fireEvent.press(screen.getByText('Get OTP'));
  await fireEvent.changeText(await screen.findByTestId('otp'), ONE_TIME_PASSWORD);
  await app.until(() => expect(app.stack()).not.toContain('Auth'));
}

/** The back end forgets the login; the phone doesn't know yet. */
async function letLoginLapse({ standIn }: MountedApp): Promise<void> {
  const { jwtToken: tljwt, refreshToken: tlrefreshtoken } = await getTokens();
  const phone = createPhone(standIn);
  Object.assign(phone.headers, { tljwt, tlrefreshtoken });
  await phone.ask('POST', 'auth/logout', {});
}

describe('a 401', () => {
  test('of a guest opens the login, once, and leaves them their basket', async () => {
    const app = await launch();
    await app.until(async () => expect(await ProtectedStorageAsync.getItem(STORAGE_KEYS.CART_ID)).not.toBe(''));
    const [basket, screens] = [await ProtectedStorageAsync.getItem(STORAGE_KEYS.CART_ID), routeKeys()];
    await ask();
    expect(app.stack()).toEqual(['Root', 'Auth']);
    expect(screen.getByText('Please login again.')).toBeOnTheScreen();
    expect(await ProtectedStorageAsync.getItem(STORAGE_KEYS.CART_ID)).toBe(basket);

    await act(() => navigationRef.goBack());
    await ask();
    expect(routeKeys()).toEqual(screens);
  });

  test('of a guest that comes after their login ends nothing', async () => {
    const app = await launch();
    app.standIn.faults.set({ path: ADDRESSES, kind: 'slow', delay: 30_000 });
    const refused = jest.fn();
    fetchResource(API_URL.USER_ADDRESS).catch(refused);
    await act(() => navigate('Auth'));
    await logIn(app, MEERA);
    expect(refused).not.toHaveBeenCalled();

    await app.pass(30_000);
    await app.until(() => expect(refused).toHaveBeenCalledWith(expect.objectContaining({ status: 401 })));
    expect([checkIsLoggedIn(), app.stack()]).toEqual([true, ['Root']]);
  });

  test.each([
    ['a customer', MEERA],
    ['a guest', undefined],
  ])('of a foreign host means nothing for %s', async (_, customer) => {
    const app = await launch(customer);
    await ask(`https://other.example${ADDRESSES}`);
    expect([checkIsLoggedIn(), app.stack()]).toEqual([Boolean(customer), ['Root']]);
  });
});

test('a link to a page of the customer’s, opened amid the login, leads there after it', async () => {
  const app = await launch();
  await act(() => navigate('Auth'));
  await fireEvent.changeText(await screen.findByTestId('phoneNumber'), MEERA.phoneNumber);
  await fireEvent.press(screen.getByText('Get OTP'));
  await screen.findByTestId('otp');
  await app.openLink('zorvan://open?isGeneric=true&targetRoute=SavedPaymentMethods');
  await app.pass(1000);
  await fireEvent.changeText(screen.getByTestId('otp'), ONE_TIME_PASSWORD);
  await app.until(() => expect(app.stack()).toEqual(['Root', 'SavedPaymentMethods']));
});

test.each([
  ['logs in', undefined, 'Meera'],
  ['leaves whoever has logged in meanwhile', TARA, 'Tara'],
])('the login of a link that is answered after the launch %s, and leads on', async (_, meanwhile, firstName) => {
  const standIn = createStandIn();
  standIn.faults.set({ path: '/portal/user/app-token-login', kind: 'slow', delay: 20_000 });
  const query = `userLogin=true&appScreen=ContactSync&token=${MEERAS_LINK_TOKEN}&_branch_referrer=x`;
  const app = await mountApp({ link: `${BRAND_CONFIG.BRANCH_ROOT_URL}/x?${query}`, standIn });
  expect([checkIsLoggedIn(), app.stack()]).toEqual([false, ['Root']]);
  if (meanwhile) {
    await act(() => navigate('Auth'));
    await logIn(app, meanwhile);
  }
  await app.until(() => expect(app.stack()).toEqual(['Root', 'ContactSync']));
  expect(useRawUserStore.getState().user).toMatchObject({ isLoggedIn: true, firstName });
});

describe('after a lapsed login', () => {
  /** Resolves to the keys of the screens that the customer had open. */
  async function lapseOnScreen(app: MountedApp, findOut: () => Promise<unknown> = ask): Promise<string[]> {
    await act(() => navigate('ContactSync'));
    await app.pass(1000);
    const screens = routeKeys();
    await letLoginLapse(app);
    await findOut();
    return screens;
  }

  test('the same customer is back where they were', async () => {
    const app = await launch(MEERA);
    const screens = await lapseOnScreen(app);
    expect(app.stack()).toEqual(['Root', 'ContactSync', 'Auth']);
    expect(screen.getByText('Please login again.')).toBeOnTheScreen();
    await logIn(app, MEERA);
    expect(routeKeys()).toEqual(screens);
  });

  test.each<[string, (app: MountedApp) => Promise<unknown>]>([
    ['another customer', (app) => logIn(app, TARA)],
    ['a guest who backs out', async () => fireEvent.press((await screen.findAllByLabelText('Back')).at(-1)!)],
    ['a guest whom a link sends home', () => act(() => navigate('Home'))],
  ])('%s starts on new tabs', async (_, goOn) => {
    const app = await launch(MEERA);
    const screens = await lapseOnScreen(app);
    await goOn(app);
    await app.until(() => expect([app.stack(), app.route()?.name]).toEqual([['Root'], 'Home']));
    expect(screens).not.toContain(routeKeys()[0]);
  });

  test('that the back end tells as a guest record, neither tokens nor screens are left to the next one', async () => {
    const app = await launch(MEERA);
    const screens = await lapseOnScreen(app, () => act(fetchUser));
    expect(await getTokens()).toEqual(NO_LOGIN);
    await act(() => navigate('Auth', { loginNavigationRoute: 'ContactSync' }));
    await logIn(app, TARA);
    expect(routeKeys().filter((key) => screens.includes(key))).toEqual([]);
  });

  test('between two runs, the launch deletes the tokens', async () => {
    const app = await launch(MEERA);
    await letLoginLapse(app);
    await app.relaunch();
    await app.until(async () => expect(await getTokens()).toEqual(NO_LOGIN));
    expect([checkIsLoggedIn(), app.stack()]).toEqual([false, ['Root']]);
  });

  test('of which the next run hears late, the onboarding goes on that it has begun', async () => {
    const standIn = standInWith(flowOf([buttonStep('Begin')]));
    const app = await mountApp({ customer: MEERA, standIn });
    await letLoginLapse(app);
    standIn.configure({ initialAppNav: { screen: 'OnboardingScreen', flowId: 'goals' } });
    standIn.faults.set({ ...USER, kind: 'slow', delay: 3000 });
    await app.relaunch();
    await screen.findByText('Begin');
    await app.until(() => expect(useRawUserStore.getState().initialHydrationDone).toBe(true));
    await app.pass(1000);
    expect(screen.getByText('Begin')).toBeOnTheScreen();
  });
});

test('the onboarding of a customer who logs out ends, also when the launch never heard who they are', async () => {
  const standIn = standInWith(flowOf([buttonStep('Begin')]));
  standIn.faults.set({ ...USER, kind: 'failing', times: 3 });
  const app = await mountApp({ standIn });
  await act(() => navigate('Auth'));
  await logIn(app, MEERA);
  await startFlow();
  await screen.findByText('Begin');
  await act(logoutUser);
  await app.until(() => expect(screen.queryByText('Begin')).toBeNull());
});

describe('the launch’s question for the user', () => {
  test('is asked twice more, and the customer notices nothing', async () => {
    const standIn = createStandIn();
    const app = await mountApp({ customer: MEERA, standIn, waits: false });
    standIn.faults.set({ ...USER, kind: 'failing', times: 2 });
    await app.until(() => expect(useRawUserStore.getState().user.id).toBe(MEERA.id));
    expect(standIn.requests.filter(({ path }) => path === USER.path)).toHaveLength(3);
    expect(screen.queryByText(/Something went wrong/)).toBeNull();
  });

  test('may fail for good: whoever logs in then is known to the next launch', async () => {
    const standIn = createStandIn();
    standIn.faults.set({ ...USER, kind: 'failing' });
    const app = await mountApp({ standIn });
    await app.until(() => expect(useRawUserStore.getState().isUserHydration).toBe(false));
    await act(() => navigate('Auth'));
    await logIn(app, MEERA);
    expect(await readStoredRecord(LOCAL_STORAGE_KEYS.USER_DETAILS)).toMatchObject({ id: MEERA.id, isLoggedIn: true });
  });
});

test('a customer who is faster than the launch isn’t asked to log in', async () => {
  const app = await mountApp({ customer: MEERA, waits: false });
  app.standIn.faults.set({ ...USER, kind: 'slow', delay: 3000, times: 1 });
  await app.launched();
  await fireEvent.press(await screen.findByLabelText('Profile'));
  await app.pass(1000);
  expect(screen.queryByText('Get OTP')).toBeNull();
  await app.until(() => expect(app.stack()).toEqual(['Root', 'MyProfile']));
});
