import { connectCore } from '@testing/connectCore';
import { propertiesOf } from '@testing/events';
import { createStandIn } from '@testing/standIn';

import { type DeviceInfo, readDeviceInfo } from '@/platform/device-info';
import { crashReporter } from '@/platform/diagnostics/crash-reporting';
import { tracking } from '@/platform/marketing/tracking';
import { pushMessaging } from '@/platform/push-messaging';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { userAttributes, watchCrashIdentity, watchUserAttributes } from '.';
import { useUserAttributesStore } from '../attribution';
import { resetCustomer } from '../customer';
import { useRawUserStore } from '../user';

jest.mock('@/platform/device-info');

const standIn = createStandIn();
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
const USER_DATA = '/portal/user/data';
const sentBodies = () => standIn.requests.map(({ body }) => body);

const meera = { isLoggedIn: true, id: '7', email: 'meera@example.com', phoneNumber: '9000000001' };
const logIn = (user: object = meera) => useRawUserStore.getState().updateUserStore({ user });

const PHONE = { lastUpdateTime: 5, readableVersion: '1.0.0.1' } as DeviceInfo;
jest.mocked(readDeviceInfo).mockResolvedValue(PHONE);
const adInfo = jest.spyOn(tracking, 'getAdvertisingInfo');
jest.spyOn(tracking, 'requestPermission').mockResolvedValue('authorized');
const getToken = jest.spyOn(pushMessaging, 'getToken');
let refreshToken: (token: string) => void;
jest.spyOn(pushMessaging, 'onTokenRefresh').mockImplementation((listener) => {
  refreshToken = listener;
  return jest.fn();
});

let stop = () => undefined as void;
function start(stored: Partial<ReturnType<typeof useUserAttributesStore.getState>> = {}): void {
  useUserAttributesStore.setState({ _hasHydrated: true, ...stored });
  stop = watchUserAttributes();
}

beforeEach(() => {
  connectCore(standIn);
  standIn.faults.set({ path: USER_DATA, kind: 'empty' });
  standIn.requests.length = 0;
  adInfo.mockResolvedValue({ id: 'ad', isAdTrackingLimited: false });
  useUserAttributesStore.setState(useUserAttributesStore.getInitialState());
  useRawUserStore.getState().resetUser();
});
afterEach(() => stop());

describe('the campaign of a link', () => {
  const CAMPAIGN = { utm_source: 'sms', int_cmp: 'sale', my_referrer_id: '7' };

  test('is kept and told to the events, without what else the link carries', async () => {
    start();
    userAttributes.handleDeepLinkParamsFromUrl(
      'https://x.example/?utm_source=sms&int_cmp=sale&my_referrer_id=7&token=t',
    );
    expect(useUserAttributesStore.getState()).toMatchObject({ utmSource: 'sms', isParamSynced: false });
    expect(useUserAttributesStore.getState().params).toEqual(CAMPAIGN);
    analytics.trigger(EVENT_MAP.LOGOUT);
    expect(await propertiesOf(EVENT_MAP.LOGOUT)).toEqual([CAMPAIGN]);
  });

  test.each([{ utm_source: 'sms', utm_medium: 'new' }, { utm_medium: 'new' }, { utm_source: '' }])(
    'stays with %j, which has no new source',
    (link) => {
      const stored = { utmSource: 'sms', params: CAMPAIGN, isParamSynced: true };
      useUserAttributesStore.setState(stored);
      userAttributes.handleDeepLinkParams(link);
      expect(useUserAttributesStore.getState()).toMatchObject(stored);
    },
  );
});

test('the phone is described after an installation and after each update', async () => {
  jest.useFakeTimers();
  start();
  await jest.advanceTimersByTimeAsync(2000);
  expect(useUserAttributesStore.getState()).toMatchObject({
    deviceInfo: { ...PHONE, aaid: 'ad' },
    isParamSynced: false,
  });

  stop();
  adInfo.mockResolvedValue({ id: 'other', isAdTrackingLimited: true });
  start({ isParamSynced: true });
  await jest.advanceTimersByTimeAsync(2000);
  expect(useUserAttributesStore.getState()).toMatchObject({ deviceInfo: { aaid: 'ad' }, isParamSynced: true });

  stop();
  jest.mocked(readDeviceInfo).mockResolvedValueOnce({ ...PHONE, readableVersion: '1.0.1.2' });
  start();
  await jest.advanceTimersByTimeAsync(2000);
  expect(useUserAttributesStore.getState()).toMatchObject({ deviceInfo: { aaid: null }, isParamSynced: false });
  jest.useRealTimers();
});

describe('the back end', () => {
  const KNOWN = { deviceInfo: PHONE, fcmToken: 'first', params: { utm_source: 'sms' } };

  test('hears of a guest after the login, and of each new push token', async () => {
    start(KNOWN);
    await settle();
    expect(standIn.requests).toEqual([]);

    logIn();
    await settle();
    refreshToken('first');
    await settle();
    refreshToken('second');
    await settle();
    const body = { utm_source: 'sms', deviceInfo: PHONE };
    expect(sentBodies()).toEqual([
      { ...body, fcm: 'first' },
      { ...body, fcm: 'second' },
    ]);
    expect(useUserAttributesStore.getState().isParamSynced).toBe(true);
  });

  test('hears of what changed while it was being told', async () => {
    start(KNOWN);
    logIn();
    refreshToken('second');
    expect(useUserAttributesStore.getState().isParamSynced).toBe(false);
    await settle();
    expect(sentBodies()).toMatchObject([{ fcm: 'first' }, { fcm: 'second' }]);
  });

  test('is told again at the next change when it could not be reached', async () => {
    standIn.faults.set({ path: USER_DATA, method: 'POST', kind: 'failing', times: 1 });
    start(KNOWN);
    logIn();
    await settle();
    expect(useUserAttributesStore.getState().isParamSynced).toBe(false);
    expect(standIn.requests).toHaveLength(1);
    refreshToken('second');
    await settle();
    expect(useUserAttributesStore.getState().isParamSynced).toBe(true);
  });
});

test('a phone that cannot register for messages keeps its token', async () => {
  useUserAttributesStore.setState({ fcmToken: 'first' });
  getToken.mockRejectedValueOnce(new Error('offline'));
  await userAttributes.handleFcmToken();
  expect(useUserAttributesStore.getState().fcmToken).toBe('first');
  getToken.mockResolvedValueOnce('second');
  await userAttributes.handleFcmToken();
  expect(useUserAttributesStore.getState()).toMatchObject({ fcmToken: 'second', isParamSynced: false });
});

test('crash reports carry the customer until the customer leaves', async () => {
  stop = watchCrashIdentity();
  expect(crashReporter.identity().userId).toBe('');
  logIn();
  expect(crashReporter.identity()).toMatchObject({
    userId: 'meera@example.com',
    attributes: { id: '7', phoneNumber: '9000000001', repeatUser: 'false' },
  });
  useRawUserStore.getState().resetUser();
  await resetCustomer();
  expect(crashReporter.identity()).toEqual({ userId: '', attributes: {} });
});
