import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ResendOtp } from '.';

const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const resend = () => fireEvent.press(screen.getByText('Resend OTP'));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the password can be sent again after half a minute, and at once when none was sent', async () => {
  const onResend = jest.fn().mockResolvedValueOnce(undefined).mockResolvedValue({});
  await render(<ResendOtp onResend={onResend} />);
  await wait(29);
  await resend();
  expect(onResend).not.toHaveBeenCalled();
  await wait(1);
  for (let press = 0; press < 3; press++) await resend();
  expect(onResend).toHaveBeenCalledTimes(2);
});

test('the seconds are counted once the first has gone', async () => {
  await render(<ResendOtp onResend={jest.fn()} />);
  expect(screen.queryByText(/seconds/)).toBeNull();
  await wait(1);
  expect(screen.getByText('in 29 seconds')).toBeOnTheScreen();
});

test('a clock that the phone sets back doesn’t make the wait longer', async () => {
  const onResend = jest.fn();
  await render(<ResendOtp onResend={onResend} />);
  await wait(10);
  jest.setSystemTime(Date.now() - 600_000);
  await wait(20);
  await resend();
  expect(onResend).toHaveBeenCalledTimes(1);
});
