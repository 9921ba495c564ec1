import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ResendOtp } from '.';

test('the password can be sent again after half a minute, and at once when none was sent', async () => {
  jest.useFakeTimers();
  const onResend = jest.fn().mockResolvedValueOnce(undefined).mockResolvedValue({});
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  const resend = () => fireEvent.press(screen.getByRole('button', { name: 'Resend OTP' }));
  await render(<ResendOtp onResend={onResend} />);
  await wait(29);
  expect(screen.queryByRole('button')).toBeNull();
  await wait(1);
  await resend();
  await resend();
  expect(onResend).toHaveBeenCalledTimes(2);
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByText(/Resend OTP in \d+ seconds/)).toBeOnTheScreen();
  jest.useRealTimers();
});
