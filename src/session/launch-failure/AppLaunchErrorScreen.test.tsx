/*
 * Runs the failure page together with its report, the stored login and the clean-up, with only the
 * app's restart replaced by a mock. The cases differ in what storage holds: a refusal with a login
 * restarts the app, while one without a login, or soon after such a restart, shows the page.
 * Storage is therefore cleared before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { LOCAL_STORAGE_KEYS, STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { MMKVStorage } from '@/core/storage/MMKVStorage';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { restart } from '@/platform/app';

import { AppLaunchErrorScreen } from '.';
import { whenCustomerLeaves } from '../customer';
import { NETWORK_ERRORS } from '../launch-fetches';

jest.mock('@/platform/app', () => ({ restart: jest.fn() }));

/**
 * As long as the period in which a second restart without login is held back.
 */
const MINUTE = 60_000;
const refused = { failureReason: NETWORK_ERRORS[401], failureBlock: 'Fetch app_config_static' };

beforeEach(async () => {
  // These stay real so that asynchronous work can settle while the test moves the other timers by
  // hand.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  jest.mocked(restart).mockClear();
  await ProtectedStorageAsync.clearAll();
});
afterEach(() => jest.useRealTimers());

async function show(props = {}) {
  const view = await render(<AppLaunchErrorScreen {...props} />);
  // Covers the 20 ms that the report waits between its event and the restart.
  await act(() => jest.advanceTimersByTimeAsync(100));
  return view;
}

test('tells what went wrong and offers a way out', async () => {
  const onPress = jest.fn();
  await show({ title: 'Slow Network!', subtitle: 'One.<br/><br/>Two.', cta: { label: 'Refresh', onPress } });
  screen.getByText('One.\n\nTwo.');
  expect(await takeEvents()).toEqual([
    ['App Launch Failed', expect.objectContaining({ failure_reason: 'UNKNOWN', failure_block: 'UNKNOWN' })],
  ]);

  await fireEvent.press(screen.getByRole('button', { name: 'Refresh' }));
  // The spinner has replaced the text, yet the button is still found by its accessibility label,
  // and a second press gets through.
  expect(screen.queryByText('Refresh')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Refresh' }));
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a refused login ends in a start without it, but not in one after another', async () => {
  const forget = jest.fn();
  whenCustomerLeaves(forget);
  const logIn = () => ProtectedStorageAsync.setItem(STORAGE_KEYS.RN_JWT_TOKEN, 'token');
  await logIn();
  await ProtectedStorageAsync.setItem('answers', 'private');
  const paid = [LOCAL_STORAGE_KEYS.OPEN_PAYMENTS, LOCAL_STORAGE_KEYS.UNTOLD_BOOKINGS];
  for (const key of paid) MMKVStorage.set(key, `${key} of Meera`);

  const { unmount } = await show(refused);
  expect(screen.queryByRole('button')).toBeNull();
  expect(await takeEvents()).toEqual([['Auto Logout', expect.objectContaining({ failure_reason: 'status code 401' })]]);
  expect(await ProtectedStorageAsync.getItem(STORAGE_KEYS.RN_JWT_TOKEN)).toBe('');
  expect(await ProtectedStorageAsync.getItem('answers')).toBe('');
  // Storage is cleared as a whole, so these two entries survive only because they are read before
  // that and written back after it.
  expect(paid.map(MMKVStorage.getString)).toEqual(paid.map((key) => `${key} of Meera`));
  expect(forget).toHaveBeenCalledTimes(1);
  expect(restart).toHaveBeenCalledTimes(1);
  await unmount();

  // A fresh login alone doesn't earn another restart: the last one was noted less than a minute
  // ago, so the button appears.
  await logIn();
  const second = await show(refused);
  screen.getByRole('button');
  await second.unmount();

  // The clock also moved 100 ms in each of the two earlier renders, so the noted restart is now
  // more than a minute old.
  jest.setSystemTime(Date.now() + MINUTE);
  await show(refused);
  expect(restart).toHaveBeenCalledTimes(2);
});

test('a guest who is refused sees the failure', async () => {
  await show(refused);
  screen.getByRole('button');
  expect(restart).not.toHaveBeenCalled();
  expect(await takeEvents()).toEqual([
    ['App Launch Failed', expect.objectContaining({ failure_reason: NETWORK_ERRORS[401] })],
  ]);
});
