/*
 * Checks the developers' network log: when its button exists, what the switch stores and
 * announces, what the sheet tells and where the button moves. The brand's configuration, the
 * stored switch and the list of toasts are shared by the tests, so their order matters.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';

import { BRAND_CONFIG } from '@/config/brand';
import { mountToastHost } from '@/core/toast';
import { networkLogger } from '@/platform/diagnostics/network-logger';
import { getHashes } from '@/platform/sms-retriever';
import { toggleNetworkLogger } from '@/stores/network-logger';

import { NetworkInfo } from '.';

jest.mock('@/platform/sms-retriever', () => ({ getHashes: jest.fn(async () => []) }));

/**
 * Replaced by a function that does nothing, so the tests count the starts without recording real
 * requests.
 */
const start = jest.spyOn(networkLogger, 'start').mockImplementation();
const toasts: string[] = [];
mountToastHost({ show: ({ text1 }) => void toasts.push(text1) });

/**
 * Changes the shared configuration object for good. The second test switches logging on, and those
 * after it rely on that.
 */
const setAvailable = (isAvailable: boolean) => Object.assign(BRAND_CONFIG, { ENABLE_NETWORK_LOGGING: isAvailable });
const button = () => screen.queryByRole('button', { name: 'Network log' });

test('a build that logs no requests has neither button nor switch', async () => {
  // The stored switch is on, which shows that the build's setting outweighs it.
  await AsyncStorage.setItem('network_logger', '{"state":{"enableNetworkLogger":true},"version":0}');
  await render(<NetworkInfo />);
  toggleNetworkLogger();
  expect(screen.toJSON()).toBeNull();
  expect([start.mock.calls, toasts]).toEqual([[], []]);
});

test('the switch shows and hides the button, in later runs too', async () => {
  setAvailable(true);
  await render(<NetworkInfo />);
  expect(button()).toBeTruthy();
  expect(start).toHaveBeenCalledTimes(1);

  await act(toggleNetworkLogger);
  expect(button()).toBeNull();
  expect(await AsyncStorage.getItem('network_logger')).toContain('"enableNetworkLogger":false');
  await act(toggleNetworkLogger);
  expect(button()).toBeTruthy();
  expect(toasts).toEqual(['Disabling Network logging...', 'Enabling Network logging...']);
});

// An empty answer leaves the initial text; several codes are joined by a comma without a space.
test.each([
  [[], 'Not Evaluate yet.'],
  [['FA+9qCX9VSu', 'k2Lm0pQ8rTz'], 'FA+9qCX9VSu,k2Lm0pQ8rTz'],
])('the sheet tells the codes %j of the SMS retriever', async (hashes, text) => {
  jest.mocked(getHashes).mockResolvedValue(hashes);
  await render(<NetworkInfo />);
  await userEvent.press(button()!);
  expect(screen.getByText(text)).toBeTruthy();
  await fireEvent.press(screen.getByTestId('backdrop'));
  expect(screen.queryByText(text)).toBeNull();
});

test('four long presses bring the button round', async () => {
  await render(<NetworkInfo />);
  const corners: unknown[] = [];
  // Five rounds for four places: the fifth reads the corner that the fourth press led to, which
  // must be the first again.
  for (let press = 0; press < 5; press += 1) {
    // Merges the nested styles from left to right, so that a later one wins, as in React Native.
    const { top, right } = [button()?.props.style].flat(Infinity).reduce((all, style) => ({ ...all, ...style }), {});
    corners.push([top === undefined ? 'bottom' : 'top', right === undefined ? 'left' : 'right'].join(' '));
    await fireEvent(button()!, 'longPress');
  }
  expect(corners).toEqual(['top left', 'top right', 'bottom right', 'bottom left', 'top left']);
});
