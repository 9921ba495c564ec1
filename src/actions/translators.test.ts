/*
 * Checks how the two translators turn names from servers and from the app's own controls into app
 * actions. The hooks are real, but the action handler under them is a mock, so a test reads what
 * was handed on and nothing is carried out. Web addresses are built from tokens in storage, and
 * the last test switches on the usage report through the configuration store.
 */
import { renderHook } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { useAppConfigStore } from '@/config/appConfig';
import { STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';

import type { ActionData } from './actionTable';
import { useEventSwitch } from './useEventSwitch';
import { useGenericActions } from './useGenericActions';

const mockHandleAppAction = jest.fn();
// Jest lifts this call above the imports. The handler is looked up when the hook renders, by which
// time the constant exists.
jest.mock('./useAppActions', () => ({ useAppActions: () => ({ handleAppAction: mockHandleAppAction }) }));

// Resetting also drops prepared results, which clearing would leave for the next test.
beforeEach(() => jest.resetAllMocks());

const handedOn = () => mockHandleAppAction.mock.calls.map(([{ action, actionData }]) => [action, actionData]);

/**
 * Some fields are there to be overruled: for "SHOP" the path "Auth" must give way to "Shop", and
 * for "OPEN_PDP" the urlKey "oil" to the productKey "serum".
 */
const data = { productKey: 'serum', urlKey: 'oil', path: 'Auth', name: 'Shop', params: { sort: 'new' } };

test.each<[string, string, ActionData]>([
  ['OPEN_CART', 'APP_NAV', { path: 'Cart' }],
  ['OPEN_CONSULT', 'APP_NAV', { path: 'Root', screen: 'SecondOpinion' }],
  ['OPEN_WELLNESS_COACH', 'OPEN_WHATSAPP_CHAT', data],
  ['OPEN_PDP', 'APP_NAV', { ...data, path: 'ProductPage', urlKey: 'serum' }],
  ['SHOP', 'APP_NAV', { ...data, path: 'Shop' }],
  ['ORDERS', 'APP_NAV', { path: 'MyProfileOrder' }],
  ['WALLET', 'APP_NAV', { path: 'MyProfileWallet' }],
  ['BOTTOM_TAB', 'APP_NAV', { ...data, path: 'Shop' }],
  ['TRIGGER_EVENTS', 'TRIGGER_EVENTS', data],
  ['toString', 'toString', data],
])('a server\'s "%s" is %s', async (name, action, actionData) => {
  const { onEventSwitch } = (await renderHook(useEventSwitch)).result.current;
  // The handler does answer here, so the undefined below shows that the answer is held back for
  // everything but "ENDPOINT".
  mockHandleAppAction.mockResolvedValue({ status: true });
  expect(await onEventSwitch(name, data)).toBeUndefined();
  expect(handedOn()).toEqual([[action, actionData]]);
});

test('only a call of the back end is waited for', async () => {
  const { onEventSwitch } = (await renderHook(useEventSwitch)).result.current;
  // The first promise never settles, so waiting for it would hang the test.
  mockHandleAppAction.mockReturnValueOnce(new Promise(() => undefined)).mockResolvedValueOnce({ status: true });
  expect(await onEventSwitch('ADD_TO_CART')).toBeUndefined();
  expect(await onEventSwitch('ENDPOINT', { endpointUrl: 'growth/log' })).toEqual({ status: true });
});

// Tokens and page are added only when there is a habit code, "habit" in the address and a host of
// our own. Each later row lacks one of these and keeps its address as it came.
test.each([
  ['/habit/day?x=1', 'T7', '/habit/day?x=1&t=jwt&rt=refresh&type=T7&page=2'],
  ['/habit/day', undefined, '/habit/day'],
  ['/blog', 'T7', '/blog'],
  ['https://other.host/habit', 'T7', 'https://other.host/habit'],
])('the page %s for the habit %s', async (url, trackerCode, address) => {
  await ProtectedStorageAsync.setItem(STORAGE_KEYS.RN_JWT_TOKEN, 'jwt');
  await ProtectedStorageAsync.setItem(STORAGE_KEYS.RN_REFRESH_TOKEN, 'refresh');
  const { onEventSwitch } = (await renderHook(useEventSwitch)).result.current;
  // The field "secret" must not travel on: the screen's parameters are picked one by one.
  await onEventSwitch('WEB_VIEW', { url, page: '2', secret: 1 }, trackerCode);
  const shown = { path: 'WebPage', url: address, trackerCode, from: '', showHeader: true, shouldReplace: false };
  expect(handedOn()).toEqual([['APP_NAV', shown]]);
});

test.each<[string, [string, ActionData][]]>([
  ['GO_BACK', [['NAVIGATE_BACK', data]]],
  ['AUTH', [['APP_NAV', { path: 'Auth' }]]],
  ['REPLACE_NAV', [['APP_NAV', { ...data, shouldReplace: true }]]],
  ['SCROLL', []],
  ['TRIGGER_EVENTS', [['TRIGGER_EVENTS_WEB_VIEW', data]]],
  ['SOUND', [['SOUND', data]]],
])('a generic "%s"', async (actionName, actions) => {
  const { handleGenericAction } = (await renderHook(useGenericActions)).result.current;
  handleGenericAction({ actionName, params: data });
  expect(handedOn()).toEqual(actions);
  expect(await takeEvents()).toEqual([]);
});

test('the configuration can ask for a report of each, also of those that do nothing', async () => {
  useAppConfigStore.setState({ appConfig: { shouldFireAppActionsEvent: true } });
  const { handleGenericAction } = (await renderHook(useGenericActions)).result.current;
  // "SCROLL" translates to null, yet it is reported, because the report comes before the
  // translation.
  handleGenericAction({ actionName: 'SCROLL' });
  const properties = { Source: 'useGenericActions', Action: 'SCROLL' };
  expect(await takeEvents()).toEqual([['Event Switch Used', properties]]);
});
