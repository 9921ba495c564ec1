/*
 * Drives login, launch, refresh and departure through the real store, storage and interceptors,
 * with a simulated back end behind fetch. Faults set on that back end make single paths fail, and
 * a held answer lets a test put a login or log-out between a question and its reply. The outcome
 * is read from the store, the stored tokens, the toasts and the listeners for a customer's arrival
 * and leaving. The tests share these, so each relies on beforeEach to start as a guest with
 * nothing stored.
 */
import { standInAnswering } from '@testing/answering';
import { connectCore } from '@testing/connectCore';
import { createStandIn } from '@testing/standIn';
import { Linking } from 'react-native';

import { BRAND_CONFIG } from '@/config/brand';
import { getTokens } from '@/core/storage/identifiers';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { type IToast, mountToastHost } from '@/core/toast';
import { analytics } from '@/utils/analytics';

import {
  deleteUser,
  endLogin,
  fetchUser,
  hydrateUnknownUser,
  hydrateUser,
  LoginStatus,
  logoutUser,
  resendOtp,
  sendOtp,
  userInitialState,
  useRawUserStore,
  verifyOtp,
} from '.';
import { utmTracking } from '../attribution';
import { whenCustomerIsKnown, whenCustomerLeaves } from '../customer';
import { requestInterceptor, responseErrorInterceptor, responseInterceptor } from '../interceptors';
import { acceptUser } from './customerInForce';

const MEERA = '9000000000';
const RAVI = '9111111111';

const standIn = createStandIn();
const push = jest.spyOn(analytics, 'push');
const arrive = jest.fn();
const leave = jest.fn();
whenCustomerIsKnown(arrive);
whenCustomerLeaves(leave);
const toasts: IToast[] = [];
mountToastHost({ show: (toast) => void toasts.push(toast) });

let delivery: Promise<void> | undefined;

/** An answer about the customer is written in time, and arrives when the function is called that this gives. */
function holdAnswer(): () => void {
  const { promise, resolve } = Promise.withResolvers<void>();
  delivery = promise;
  return resolve;
}

async function fetch(input: RequestInfo | URL, init?: RequestInit): Promise<Response> {
  const request = new Request(input, init);
  const response = await standIn.fetch(request);
  // The back end has answered already, so the reply describes the customer at the time of asking.
  // Only a URL that ends in /user waits: log-out, deletion by user/v2 and a launch with campaign
  // fields in its query pass straight through.
  if (request.url.endsWith('/user')) await delivery;
  return response;
}

const store = () => useRawUserStore.getState();
const status = () => LoginStatus[store().currentLoginStatus];
const lastRequest = () => standIn.requests.at(-1);
const storedUser = () => ProtectedStorageAsync.getItem('user_details');

beforeEach(async () => {
  connectCore({
    clientDomain: BRAND_CONFIG.BASE_URL,
    requestInterceptor,
    responseInterceptor,
    responseErrorInterceptor,
    fetch,
  });
  standIn.faults.clear();
  delivery = undefined;
  await ProtectedStorageAsync.clearAll();
  // Unlike resetUser, this also takes back initialHydrationDone and isCustomerKnown, and sets
  // isUserHydration to true as at the start of the app. Some tests use it midway to play a new run
  // over the same storage.
  useRawUserStore.setState(useRawUserStore.getInitialState());
  toasts.length = 0;
  // Clears the recorded calls but keeps the spy and the two listeners, which are registered once
  // for the file.
  jest.clearAllMocks();
});

/**
 * verifyOtp reports a failure through its callback and doesn't reject, so the mocks are handed
 * back. The names go out with the request, but the record's name comes from the answer, so Meera
 * stays Meera.
 */
async function logIn(phoneNumber: string, otp = '1234') {
  await sendOtp(phoneNumber);
  const [onSuccess, onFailure] = [jest.fn(), jest.fn()];
  await verifyOtp({ phoneNumber, otp, firstName: 'Ravi', lastName: 'Rao', onSuccess, onFailure });
  return { onSuccess, onFailure };
}

test('an id may come as a number, points as a text, and a name as null', async () => {
  // readUserRecord picks the reader by the kind of the field in userInitialState: '240' becomes
  // 240 because walletPoints starts as a number, and null falls back to the empty name.
  await acceptUser({ id: 7, isLoggedIn: true, walletPoints: '240', firstName: null });
  expect(store().user).toEqual({ ...userInitialState, id: '7', isLoggedIn: true, walletPoints: 240 });
});

describe('a one-time password', () => {
  // The last column lists the calls of navigate. An existing account opens the success route, a
  // new number the failure route, and a refused number throws before either is chosen.
  test.each([
    ['a customer', MEERA, 'OTP', [['EnterOtp', { from: 'cart' }]]],
    ['somebody new', '9222222222', 'SIGNUP', [['EnterDetails', undefined]]],
    ['no number', '12', 'ERROR', []],
  ])('for %s', async (_, phoneNumber, expected, opened) => {
    const navigate = jest.fn();
    const success = { route: 'EnterOtp', params: { from: 'cart' } };
    const answer = await sendOtp(phoneNumber, { navigator: { navigate }, success, failure: { route: 'EnterDetails' } });
    expect(status()).toBe(expected);
    expect(navigate.mock.calls).toEqual(opened);
    expect(Boolean(answer)).toBe(expected !== 'ERROR');
  });

  test.each(['dropped', 'failing', 'empty', 'malformed'] as const)(
    'that nobody knows to be sent opens nothing, and the customer hears of it: %s',
    async (kind) => {
      standIn.faults.set({ path: '/portal/auth/send-otp', kind });
      const navigate = jest.fn();
      const [success, failure] = [{ route: 'EnterOtp' }, { route: 'EnterDetails' }];
      expect(await sendOtp(MEERA, { navigator: { navigate }, success, failure })).toBeUndefined();
      expect([status(), navigate.mock.calls]).toEqual(['ERROR', []]);
      expect(toasts).toEqual([expect.objectContaining({ type: 'bad', text1: expect.stringMatching(/try again/) })]);
    },
  );

  test('can be asked for again', async () => {
    await resendOtp(MEERA, 'Checkout', { token: 'captcha' });
    expect(status()).toBe('OTP');
    // The token is in the body only when one is given, and a resend leads to OTP without looking
    // at exists.
    expect(lastRequest()?.body).toEqual({ phoneNumber: MEERA, resend: true, source: 'Checkout', token: 'captcha' });
  });

  test('logs the customer in', async () => {
    const { onSuccess, onFailure } = await logIn(MEERA);
    expect(status()).toBe('LOGGEDIN');
    expect(store()).toMatchObject({ isUserHydration: false, user: { isLoggedIn: true, firstName: 'Meera' } });
    expect((await getTokens()).refreshToken).toBe(store().user.refreshToken);
    expect([onSuccess, onFailure, arrive, leave].map(({ mock }) => mock.calls.length)).toEqual([1, 0, 1, 0]);
    // acceptUser leaves refreshToken out of what it pushes; searching the whole text would find it
    // at any depth.
    expect(JSON.stringify(push.mock.calls)).not.toContain(store().user.refreshToken);
  });

  // The back end refuses the first by HTTP 400 and the second by HTTP 200.
  test.each(['a refusal', 'a refusal that looks like a success'])('that is wrong: %s', async () => {
    const { onSuccess, onFailure } = await logIn(MEERA, '9999');
    expect(status()).toBe('ERROR');
    expect(store()).toMatchObject({ isUserHydration: false, user: userInitialState });
    const message = 'This OTP is not right. Please check it and try again.';
    expect(onFailure).toHaveBeenCalledWith(message);
    expect(toasts.filter(({ text1 }) => text1 === message)).toHaveLength(1);
    expect(onSuccess).not.toHaveBeenCalled();
  });

  // A record without isLoggedIn counts as logged in, an explicit false doesn't. In the third row
  // isOTPValid is missing, and checkOtp takes that for valid only at AUTH_VERIFY_OTP, which isn't
  // the URL used here.
  test.each<[object, string]>([
    [{ isOTPValid: true, user: { id: '1' } }, 'LOGGEDIN'],
    [{ isOTPValid: true, user: { id: '1', isLoggedIn: false } }, 'ERROR'],
    [{ user: { id: '1', isLoggedIn: true } }, 'ERROR'],
  ])('that the back end answers with %j', async (data, expected) => {
    connectCore({ fetch: standInAnswering({ 'auth/V2/verify-otp': data }).fetch });
    await logIn(MEERA);
    expect([status(), store().user.isLoggedIn]).toEqual([expected, expected === 'LOGGEDIN']);
  });

  test('that is neither right nor refused leaves nobody waiting', async () => {
    standIn.faults.set({ path: '/portal/auth/V2/verify-otp', kind: 'empty' });
    const { onFailure } = await logIn(MEERA);
    expect(status()).toBe('ERROR');
    expect(onFailure).toHaveBeenCalledTimes(1);
  });
});

// clickId goes along only when utm_source is 'trackier', even if it is empty; the third row has a
// click_id that is left out for 'mail'.
test.each([
  [{}, { utmSource: '', lastUtmSource: '', utmMedium: '', utmCampaign: '' }],
  [
    { utm_source: 'trackier', utm_medium: 'cpc' },
    { utmSource: 'trackier', lastUtmSource: '', clickId: '', utmMedium: 'cpc', utmCampaign: '' },
  ],
  [
    { utm_source: 'mail', click_id: '7' },
    { utmSource: 'mail', lastUtmSource: '', utmMedium: '', utmCampaign: '' },
  ],
])('login and launch tell where the customer came from: %j', async (campaign, fields) => {
  for (const [name, value] of Object.entries(campaign)) await utmTracking.handleUtmParam(name, value);
  await logIn(MEERA);
  const login = { otp: '1234', phoneNumber: MEERA, firstName: 'Ravi', lastName: 'Rao' };
  expect(lastRequest()?.body).toEqual({ ...login, ...fields, source: '' });

  await hydrateUser({ isInitialCall: true });
  // The launch drops empty fields, which the login sends. The second row gives
  // user?utmSource=trackier&utmMedium=cpc, and the first has no query at all.
  const known = Object.entries(fields).filter(([, value]) => value);
  const query = new URLSearchParams(known).toString();
  expect(lastRequest()?.url).toBe(`${BRAND_CONFIG.BASE_URL}user${query && `?${query}`}`);
});

describe('the launch', () => {
  test('of a guest', async () => {
    await hydrateUser({ isInitialCall: true });
    expect(status()).toBe('GUEST');
    expect(store()).toMatchObject({ isUserHydration: false, initialHydrationDone: true });
    expect([arrive, leave].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  });

  test('by a link tells the campaign', async () => {
    // The campaign is stored before the attribution fields are read, so this same launch reports
    // it. The link's page parameter isn't among them.
    jest.spyOn(Linking, 'getInitialURL').mockResolvedValueOnce('zorvan://shop?utm_source=mail&page=2');
    await hydrateUser({ isInitialCall: true });
    expect(lastRequest()?.url).toBe(`${BRAND_CONFIG.BASE_URL}user?utmSource=mail`);
  });

  test('that is refused', async () => {
    standIn.faults.set({ path: '/portal/user', kind: 'unauthorised' });
    await hydrateUser({ isInitialCall: true });
    expect(store()).toMatchObject({ isUserHydration: false, initialHydrationDone: false });
    expect(arrive).not.toHaveBeenCalled();
  });

  test('without an answer takes nobody for a guest for long', async () => {
    await logIn(MEERA);
    useRawUserStore.setState(useRawUserStore.getInitialState());
    standIn.faults.set({ path: '/portal/user', kind: 'failing' });
    // The retries wait on the faked clock; the three that stay real let pending work between them
    // go on.
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
    const launch = hydrateUser({ isInitialCall: true });
    await jest.advanceTimersByTimeAsync(10_000);
    await launch;
    jest.useRealTimers();
    expect(store().user.isLoggedIn).toBe(false);

    standIn.faults.clear();
    await hydrateUnknownUser();
    expect(store()).toMatchObject({ isUserHydration: false, initialHydrationDone: true, user: { firstName: 'Meera' } });
    const asked = standIn.requests.length;
    // initialHydrationDone is set by now, so this returns before any request.
    await hydrateUnknownUser();
    expect(standIn.requests).toHaveLength(asked);
  });

  test('whose answer comes after a login says nothing of the customer any more', async () => {
    const deliver = holdAnswer();
    const launch = hydrateUser({ isInitialCall: true });
    await logIn(MEERA);
    deliver();
    await launch;
    expect(status()).toBe('LOGGEDIN');
    // The question went out for the id '' and Meera is in force by now, so a guest's answer is
    // dropped. It marks the launch as done all the same, since the login has told who the customer
    // is.
    expect(store()).toMatchObject({ initialHydrationDone: true, user: { firstName: 'Meera' } });
    expect(leave).not.toHaveBeenCalled();
  });

  test('whose answer comes after the login has lapsed brings nobody back', async () => {
    await logIn(MEERA);
    useRawUserStore.setState(useRawUserStore.getInitialState());
    const deliver = holdAnswer();
    const launch = hydrateUser({ isInitialCall: true });
    // Waits until the question is out with Meera's tokens; otherwise endLogin could remove them
    // first, and the answer would speak of a guest.
    while (lastRequest()?.path !== '/portal/user') await new Promise(setImmediate);
    // The id in the store is '' before and after this, so it is watchCustomer that has to tell
    // that the asker has left.
    await endLogin();
    deliver();
    await launch;
    expect(status()).toBe('GUEST');
    expect(store()).toMatchObject({ initialHydrationDone: true, user: userInitialState });
  });
});

test.each<[string, () => Promise<unknown>, object]>([
  ['for a page', () => hydrateUser(), { isWaitedFor: true, isFailureTold: true }],
  ['after what has worked', () => hydrateUser({ isQuiet: true }), { isWaitedFor: false, isFailureTold: false }],
  ['beside a page', () => fetchUser(), { isWaitedFor: false, isFailureTold: true }],
  ['to be deleted', () => deleteUser({}), { isWaitedFor: true, isFailureTold: true }],
])('a customer who is asked for %s', async (_, ask, expected) => {
  await logIn(MEERA);
  standIn.faults.set({ path: '/portal/user*', kind: 'failing' });
  toasts.length = 0;
  const end = ask();
  // Read before the await: hydrateUser and deleteUser set the flag synchronously, and it is false
  // again once they end.
  const { isUserHydration: isWaitedFor } = store();
  await end;
  expect({ isWaitedFor, isFailureTold: toasts.length > 0 }).toEqual(expected);
  expect(store()).toMatchObject({ isUserHydration: false, user: { firstName: 'Meera' } });
});

describe('a customer who leaves', () => {
  test.each([
    ['by log-out', logoutUser],
    [
      'by log-out from a login that has lapsed',
      () => {
        standIn.faults.set({ path: '/portal/auth/logout', kind: 'unauthorised' });
        return logoutUser();
      },
    ],
    ['by deletion', () => deleteUser({ reasonOfDeletion: 'OTHER', message: 'Bye' })],
  ])('%s takes everything along, also what was still on its way', async (_, leaveApp) => {
    await logIn(RAVI);
    await ProtectedStorageAsync.setItem('user_details', store().user);
    const deliver = holdAnswer();
    const late = fetchUser();

    expect(await leaveApp()).toBe(true);
    deliver();
    // Only after this has the late answer been dealt with; checked earlier, the store would look
    // empty even if Ravi were about to come back.
    await late;
    expect(status()).toBe('GUEST');
    expect(store().user).toEqual(userInitialState);
    expect([await getTokens(), await storedUser()]).toEqual([{ jwtToken: '', refreshToken: '' }, '']);
    expect(leave).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['/portal/auth/logout', logoutUser],
    ['/portal/user/v2', () => deleteUser({})],
  ])('is still there when %s fails', async (path, leaveApp) => {
    await logIn(MEERA);
    standIn.faults.set({ path, kind: 'failing' });
    expect(await leaveApp()).toBe(false);
    expect(store()).toMatchObject({ isUserHydration: false, user: { firstName: 'Meera' } });
    expect((await getTokens()).jwtToken).not.toBe('');
    expect(leave).not.toHaveBeenCalled();
  });

  test('is gone after a log-out whose answer was lost, and still there if it never arrived', async () => {
    await logIn(MEERA);
    // Dropped, the request never reached the back end, so /user still knows Meera. Lost, it was
    // carried out and only the reply is missing, so /user no longer knows her. isLoginUnknown
    // tells the two apart.
    standIn.faults.set({ path: '/portal/auth/logout', kind: 'dropped', times: 1 });
    expect([await logoutUser(), status()]).toEqual([false, 'LOGGEDIN']);
    standIn.faults.set({ path: '/portal/auth/logout', kind: 'lost' });
    expect([await logoutUser(), status()]).toEqual([true, 'GUEST']);
  });

  test('because another one logs in leaves nothing to them', async () => {
    await logIn(MEERA);
    await logIn(RAVI);
    expect(leave).toHaveBeenCalledTimes(1);
    // The record is emptied before Ravi's is merged in, or a field missing from his answer would
    // keep Meera's value.
    expect(store().user).toMatchObject({ phoneNumber: RAVI, walletPoints: 0 });
    // A change of customer removes the stored records but not the tokens, which are Ravi's
    // already.
    expect((await getTokens()).refreshToken).toBe(store().user.refreshToken);
  });

  test('may have been known to the last run only', async () => {
    // Earlier versions of the app stored the id as it came.
    await ProtectedStorageAsync.setItem('user_details', { id: 1048213, isLoggedIn: true });
    // The stored number is read as '1048213' and so matches the id in Meera's answer; compared as
    // it came, she would count as somebody else and leave.
    await logIn(MEERA);
    expect(leave).not.toHaveBeenCalled();
    useRawUserStore.setState(useRawUserStore.getInitialState());
    await logIn(RAVI);
    expect(leave).toHaveBeenCalledTimes(1);
    expect(await storedUser()).toBe('');
  });
});
