import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { restart } from '@/platform/app';
import { NETWORK_ERRORS } from '@/session/launch-fetches';

import { AppLaunchErrorScreenProcessor } from './AppLaunchErrorScreenProcessor';
import { RootAppShell } from './RootAppShell';

jest.mock('@/platform/app', () => ({ restart: jest.fn() }));

test.each([
  [NETWORK_ERRORS.ETIMEDOUT, 'Slow Network!'],
  [NETWORK_ERRORS.ERR_CANCELED, 'Slow Network!'],
  [NETWORK_ERRORS.OFFLINE, 'Network Failure!'],
  ['503', 'Technical Failure!'],
])('a launch that ended in "%s" is explained and can be tried again', async (failureReason, title) => {
  const errorData = { failureReason, failureBlock: 'Fetch app_config_static' };
  await render(<AppLaunchErrorScreenProcessor errorData={errorData} />);
  screen.getByText(title);
  await fireEvent.press(screen.getByText('Refresh'));
  expect(restart).toHaveBeenCalled();
});

const HABITS = 'Build healthy habits with Ruzor. Follow steps everyday after your purchase.';

test.each([
  ['android', HABITS],
  // Zorvan has a picture there.
  ['ios', undefined],
] as const)('the shell on %s asks for more and more patience', async (system, first) => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', system);
  await render(<RootAppShell visible />);
  const texts: unknown[] = [];
  for (const seconds of [4.9, 0.2, 5, 60]) {
    await act(() => jest.advanceTimersByTime(seconds * 1000));
    texts.push(screen.queryByTestId('Typography')?.children[0]);
  }
  const last = 'Our team is diligently working to ensure a smoother and enhanced experience for you';
  expect(texts).toEqual([first, 'This is taking longer than usual...', last, last]);
  jest.restoreAllMocks();
  jest.useRealTimers();
});
