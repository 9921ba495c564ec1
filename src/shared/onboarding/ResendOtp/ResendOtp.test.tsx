/*
 * Checks when the password can be sent again, which seconds are shown, and that a changed clock
 * doesn't matter. Fake timers move the timers and the date together.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ResendOtp } from '.';

/**
 * Inside act, so that the ticks are rendered before the next line looks.
 */
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const resend = () => fireEvent.press(screen.getByText('Resend OTP'));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the password can be sent again each half a minute, whatever becomes of the request', async () => {
  const onResend = jest.fn().mockResolvedValueOnce(undefined).mockResolvedValue({});
  await render(<ResendOtp onResend={onResend} />);
  // The rows add up: after 29 seconds it is too early, the 30th lets one request through, and the
  // next half minute counts from there.
  for (const [seconds, requests] of [
    [29, 0],
    [1, 1],
    [29, 1],
    [1, 2],
  ] as const) {
    await wait(seconds);
    await resend();
    // The first press has already begun a new wait, so this one adds no request.
    await resend();
    expect(onResend).toHaveBeenCalledTimes(requests);
  }
});

// A hidden time of 30 leaves out that one number and not those below it.
test.each([
  [undefined, [31, 30, 29]],
  [30, [31, 29]],
])('the seconds are shown from the first on, but for %p', async (hiddenTime, expected) => {
  await render(<ResendOtp firstWait={31} hiddenTime={hiddenTime} onResend={jest.fn()} />);
  const shown: number[] = [];
  for (const seconds of [31, 30, 29]) {
    if (screen.queryByText(`in ${seconds} seconds`)) shown.push(seconds);
    await wait(1);
  }
  expect(shown).toEqual(expected);
});

test('a clock that the phone sets back doesn’t make the wait longer', async () => {
  const onResend = jest.fn();
  await render(<ResendOtp onResend={onResend} />);
  await wait(10);
  // Ten minutes back, with 20 of the 30 seconds still to go: those 20 must be enough.
  jest.setSystemTime(Date.now() - 600_000);
  await wait(20);
  await resend();
  expect(onResend).toHaveBeenCalledTimes(1);
});
