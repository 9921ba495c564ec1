/*
 * Checks what the marketing services are told when customers log in, log out or change. The tests
 * push users and events through the public analytics functions, let queued work finish, then
 * compare the calls that the platform modules recorded. takeCalls hands over those calls and
 * empties the record, so an assertion sees what came after the previous take. The tests share
 * module state, which beforeEach resets.
 */
import { Appearance } from 'react-native';

import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { apxor } from '@/platform/marketing/apxor';
import { branch } from '@/platform/marketing/branch';
import { cleverTap } from '@/platform/marketing/clevertap';
import { mixpanel } from '@/platform/marketing/mixpanel';

import { analytics, EVENT_MAP, forgetCustomer, pushToDataLayer, startMixpanel } from '..';

// The theme is part of the customer's profile, so it is fixed to keep the expected values the same
// on any machine.
jest.spyOn(Appearance, 'getColorScheme').mockReturnValue('dark');

/**
 * setImmediate fires after the pending promise callbacks have run, so chained work that waits on
 * nothing slower is over by then.
 */
const settle = () => new Promise(setImmediate);
const operations = ({ takeCalls }: Pick<typeof cleverTap, 'takeCalls'>) => takeCalls().map(([operation]) => operation);

/**
 * The last name and emailRegistered are left out on purpose of the expectations below: the name
 * becomes 'Asha ' and the e-mail stays unsent.
 */
const asha = { isLoggedIn: true, firstName: 'Asha', phoneNumber: '9000000000', email: 'asha@example.com' };
const login = () => analytics.push({ user: asha });
const guest = () => analytics.push({ user: { isLoggedIn: false } });

// The order matters: forgetting resets who is known, settling lets leftover work finish, and
// taking the calls last discards whatever both produced.
beforeEach(async () => {
  forgetCustomer();
  await settle();
  for (const { takeCalls } of [cleverTap, mixpanel, apxor, branch]) takeCalls();
});

test.each<[string, (() => void)[], string[]]>([
  ['a customer is introduced once, then kept up to date', [login, login], ['onUserLogin', 'profileSet']],
  ['after a guest they are introduced again', [login, guest, login], ['onUserLogin', 'onUserLogin']],
  ['so they are after a log-out', [login, forgetCustomer, login], ['onUserLogin', 'onUserLogin']],
])('%s', (_, steps, expected) => {
  // No settling is needed before the check, because CleverTap is called during the push itself.
  for (const step of steps) step();
  expect(operations(cleverTap)).toEqual(expected);
});

test('what each service learns of a customer, who has an e-mail only once it is registered', async () => {
  login();
  await settle();
  const profile = {
    Name: 'Asha ',
    'Device Theme Mode': 'dark',
    AppUser: true,
    'MSG-push': true,
    'MSG-sms': true,
    'MSG-whatsapp': true,
  };
  expect(cleverTap.takeCalls()).toEqual([
    ['onUserLogin', { Identity: '9000000000', Phone: '+919000000000', ...profile }],
  ]);
  expect(mixpanel.takeCalls()).toEqual([
    ['identify', '9000000000'],
    ['setPeopleProperties', { $name: 'Asha ', $first_name: 'Asha', $last_name: '', $phone: '9000000000' }],
    ['setPeopleProperties', { 'Device Theme Mode': 'dark' }],
  ]);
  expect(apxor.takeCalls()).toEqual([
    ['setUserIdentifier', '+919000000000'],
    ['setUserCustomInfo', { Name: 'Asha ' }],
  ]);

  analytics.push({ user: { ...asha, emailRegistered: true } });
  await settle();
  // The second push finds the customer known, so the profile is updated without a new login, now
  // with the e-mail.
  expect(cleverTap.takeCalls()).toEqual([['profileSet', { ...profile, Email: asha.email, 'MSG-email': true }]]);
  expect(mixpanel.takeCalls()).toContainEqual(['setPeopleProperties', expect.objectContaining({ $email: asha.email })]);
});

test('no service hears of a log-out, and the last event counts as that customer’s, also when another one logs in', async () => {
  login();
  await settle();
  for (const { takeCalls } of [cleverTap, mixpanel, apxor, branch]) takeCalls();
  analytics.trigger(EVENT_MAP.LOGOUT);
  forgetCustomer();
  await settle();
  // The lists follow the order of the services: CleverTap and Mixpanel get the log-out event,
  // Apxor and Branch get nothing.
  expect([cleverTap, mixpanel, apxor, branch].map(operations)).toEqual([['recordEvent'], ['track', 'flush'], [], []]);

  analytics.trigger(EVENT_MAP.LOGIN);
  login();
  await settle();
  // The event must be tracked and flushed before identify, or it would count as the next
  // customer's.
  expect(operations(mixpanel).slice(0, 3)).toEqual(['track', 'flush', 'identify']);
});

test('Branch knows whoever Mixpanel knows', async () => {
  const known = await mixpanel.getDistinctId();
  startMixpanel();
  // No other test logs in with this number, so finding it proves that the identity comes from this
  // push.
  analytics.push({ user: { ...asha, phoneNumber: '9111111111' } });
  await settle();
  const identities = branch.takeCalls().filter(([operation]) => operation === 'setIdentity');
  expect(identities.map(([, id]) => id)).toEqual([known, '9111111111']);
});

test('nothing of a customer who left goes with later events, but the campaign does', async () => {
  pushToDataLayer({
    cart: { totalAmount: 499 },
    reportdata: { rxCategory: 'is_hc' },
    deepLinkParams: { utm_source: 'mail' },
  });
  forgetCustomer();
  analytics.trigger(EVENT_MAP.SA_REPORT_SEEN);
  await settle();
  // The empty Category shows that the pushed report data is gone, while utm_source has survived.
  expect(mixpanel.takeCalls()).toContainEqual([
    'track',
    'Self Assessment Report Seen',
    expect.objectContaining({ Category: '', 'logged in': false, utm_source: 'mail' }),
  ]);
});

describe('Mixpanel', () => {
  const track = async (data: object) => {
    analytics.trigger(EVENT_MAP.LOGIN, data);
    await settle();
    // A recorded call is [operation, event name, properties], so index 2 holds what was sent;
    // without a track call the result is undefined.
    return mixpanel.takeCalls().find(([operation]) => operation === 'track')?.[2];
  };

  test('keeps its own names to itself, and an event wins over its campaign', async () => {
    pushToDataLayer({ deepLinkParams: { utm_source: 'mail', utm_campaign: 'diwali', $insert_id: 1 } });
    const sent = await track({ time: 5, distinct_id: 'x', utm_source: 'Cart', platform: 'mine' });
    // toEqual also fails on extra keys, which proves that time, distinct_id and the campaign's
    // $insert_id were dropped. 'Cart' replaces 'mail', but the event's own platform gives way to
    // 'ios'.
    expect(sent).toEqual({
      utm_source: 'Cart',
      utm_campaign: 'diwali',
      platform: 'ios',
      LUMO: true,
      'logged in': false,
      'user type': 'new user',
      language: 'en',
    });
  });

  test('before this run knows the customer, storage tells', async () => {
    const { USER_DETAILS } = ProtectedStorageAsync.keys;
    await ProtectedStorageAsync.setItem(USER_DETAILS, {
      isLoggedIn: true,
      repeatUser: true,
      emailRegistered: true,
      email: 'x',
    });
    await ProtectedStorageAsync.setItem('USER_PREFERENCES', { tllang: 'hi' });
    // The user must be undefined here: a guest object would already answer whether someone is
    // logged in, and storage would not be asked.
    pushToDataLayer({ user: undefined });
    const sent = await track({});
    expect(sent).toMatchObject({ 'logged in': true, 'user type': 'repeat', language: 'hi' });
    // toMatchObject ignores extra properties, so the absence of the stored e-mail needs a check of
    // its own.
    expect(sent).not.toHaveProperty('email');
  });
});
