/*
 * Checks the logo's spoken name, the time a long press takes and the switch between the back end's
 * picture and the built-in drawing. The picture lives in a store outside the component, so the
 * last test sets it before rendering and clears it afterwards.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';

import { useAppLogoStore } from '@/stores/app-logo';

import { Logo } from '.';

// 'toString' is inherited by plain objects but is no brand, so it must fall back to Zorvan.
test.each([
  ['YL', 'Yulani'],
  ['RV', 'Ravelle'],
  ['toString', 'Zorvan'],
])('brand "%s" has the logo of %s', async (brand, name) => {
  await render(<Logo brand={brand} />);
  expect(screen.getByRole('button', { name })).toBeTruthy();
});

test('only a very long press is a long press', async () => {
  jest.useFakeTimers();
  const onLogoClick = jest.fn();
  const onLongPressLogo = jest.fn();
  await render(<Logo onLogoClick={onLogoClick} onLongPressLogo={onLongPressLogo} />);
  // The simulated hold waits on timers, so it has to move the fake clock itself.
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  // A hold of 19 s is under the limit of 20 s and counts as a click. The one of 20.5 s below adds
  // a long press and no second click.
  await user.longPress(screen.getByRole('button'), { duration: 19_000 });
  expect([onLogoClick.mock.calls.length, onLongPressLogo.mock.calls.length]).toEqual([1, 0]);
  await user.longPress(screen.getByRole('button'), { duration: 20_500 });
  expect([onLogoClick.mock.calls.length, onLongPressLogo.mock.calls.length]).toEqual([1, 1]);
  jest.useRealTimers();
});

test('a picture of the back end takes the place of the logo, and is seen without a size too', async () => {
  useAppLogoStore.getState().setLogo({ logoUrl: 'https://images.example.com/diwali.png' });
  await render(<Logo />);
  expect(screen.getByRole('button').children[0]).toHaveStyle({ width: 50, height: 50 });
  await act(() => useAppLogoStore.getState().clearLogo());
  // `react-native-svg` derives `vbWidth` from the view box, so the prop shows that the drawing is
  // back.
  expect(screen.getByRole('button').children[0]).toHaveProp('vbWidth');
});
