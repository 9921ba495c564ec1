import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';

import { CouponCopy, type ICouponCopyProps } from '.';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));
afterEach(() => jest.useRealTimers());

async function show(props?: Partial<ICouponCopyProps>) {
  const handlers = { handleCouponDiscount: jest.fn(), handleIncentiveButtonClicked: jest.fn() };
  await render(<CouponCopy copyText="CARE50" {...handlers} {...props} />);
  return handlers;
}
const button = () => screen.getByRole('button');

test.each([
  ['CARE50', true, 'Applied', []],
  ['CARE50', false, 'Apply', [[true, 'CARE50']]],
  ['care50', true, 'Apply', [[true, 'CARE50']]],
])('with %s in the cart (valid: %s) it reads "%s"', async (value, isValidCoupon, label, calls) => {
  const couponDetails = { isApplied: true, value };
  const { handleCouponDiscount } = await show({ buttonFunctionality: 'apply', couponDetails, isValidCoupon });
  await fireEvent.press(button());
  expect(button()).toHaveTextContent(label);
  expect(handleCouponDiscount.mock.calls).toEqual(calls);
});

test('a copy says so for a moment', async () => {
  jest.useFakeTimers();
  jest.mocked(setStringAsync).mockResolvedValue(true);
  const { handleIncentiveButtonClicked } = await show();
  await fireEvent.press(button());
  expect(setStringAsync).toHaveBeenCalledWith('CARE50');
  expect(handleIncentiveButtonClicked).toHaveBeenCalledWith('Copy', 'CARE50');
  await act(() => jest.advanceTimersByTime(1499));
  expect(button()).toHaveTextContent('Copied');
  await act(() => jest.advanceTimersByTime(1));
  expect(button()).toHaveTextContent('Copy');
});

test('a copy that fails is not called done', async () => {
  jest.mocked(setStringAsync).mockRejectedValue(new Error('Not allowed'));
  await show();
  await fireEvent.press(button());
  expect(button()).toHaveTextContent('Copy');
});
