import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, FlatList } from 'react-native';

import { CartFooter, type ICartFooterProps } from '.';

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each<[ICartFooterProps, string, number]>([
  [{}, 'Place Order', 1],
  [{ title: '' }, '', 1],
  [{ cartTotalItemCount: 0 }, 'Place Order', 0],
  [{ fromScreen: 'ADDRESS' }, 'Place Order', 0],
  [{ fromScreen: 'ADDRESS', isFormValid: true, title: 'Save' }, 'Save', 1],
  [{ isLoading: true }, 'Place Order', 0],
  [{ isLoading: true, pageType: 'ADDRESS' }, '', 0],
])('with %j the button reads "%s" and is heard %i times', async (props, label, presses) => {
  const onPlaceOrder = jest.fn();
  await render(<CartFooter {...props} actions={{ onPlaceOrder }} />);
  await fireEvent.press(screen.getByTestId('placeOrderCta'));
  expect(screen.getByTestId('placeOrderCta')).toHaveTextContent(label);
  expect(onPlaceOrder.mock.calls).toEqual(Array.from({ length: presses }, () => []));
});

test('no more digits than paise are left of the arithmetic', async () => {
  await render(<CartFooter pricing={{ actualPrice: 1197.9999999999998, displayDiscountedPrice: 1078.2 }} />);
  expect(screen.getByTestId('discountPrice')).toHaveTextContent('1078.2');
  expect(screen.getByTestId('actualPrice')).toHaveTextContent('1198');
});

test('an order that costs nothing offers its bill in the place of the savings', async () => {
  const bill = { lineItems: [{ label: 'Wallet' }] };
  await render(<CartFooter pricing={{ savingsBottomText: 'You save' }} isTotalAmountZero billingSummary={bill} />);
  expect([screen.queryByText('You save'), screen.queryByText('Wallet')]).toEqual([null, null]);
  await fireEvent.press(screen.getByText('View Price Details'));
  expect(screen.getByText('Wallet')).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  expect(screen.queryByText('Wallet')).toBeNull();
});

test('the offers take turns, and go on from where the customer swiped to', async () => {
  jest.useFakeTimers();
  const { width } = Dimensions.get('window');
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  const pages = () => scroll.mock.calls.map(([{ offset }]) => offset / width);
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
  await render(<CartFooter offersBanner={[{ text: 'One' }, { text: 'Two' }, { text: 'Three' }]} />);
  expect(screen.getByText('2/3')).toBeOnTheScreen();
  for (const time of [4000, 4000, 4000, 3000]) await pass(time);
  expect(pages()).toEqual([1, 2, 0]);

  const sizes = { contentSize: { width: 3 * width, height: 36 }, layoutMeasurement: { width, height: 36 } };
  await fireEvent.scroll(screen.getByTestId('offersBanner'), {
    nativeEvent: { ...sizes, contentOffset: { x: width + 0.2, y: 0 } },
  });
  await pass(3999);
  expect(pages()).toEqual([1, 2, 0]);
  await pass(1);
  expect(pages()).toEqual([1, 2, 0, 2]);
});
