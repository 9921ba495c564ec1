import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Platform } from 'react-native';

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

test.each<[string, AppStateStatus, AppStateStatus[], number]>([
  ['while the phone asked for the network begins anew with the answer', 'inactive', ['active'], 1],
  ['begins anew when the customer comes back', 'active', ['background', 'active'], 1],
  ['stands while nobody has left', 'active', ['active'], 0],
])('a launch that failed %s', async (_, state, changes, restarts) => {
  jest.mocked(restart).mockClear();
  const { currentState } = AppState;
  Object.assign(AppState, { currentState: state });
  const listen = jest.spyOn(AppState, 'addEventListener');
  await render(<AppLaunchErrorScreenProcessor errorData={{ failureReason: 'OFFLINE', failureBlock: '' }} />);
  for (const change of changes) listen.mock.lastCall?.[1](change);
  expect(restart).toHaveBeenCalledTimes(restarts);
  Object.assign(AppState, { currentState });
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
