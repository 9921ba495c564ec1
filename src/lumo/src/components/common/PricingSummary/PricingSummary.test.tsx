import { render, screen, userEvent } from '@testing-library/react-native';
import { Pressable, Text } from 'react-native';

import PricingSummary, { type IPaymentSummarySheetProps, type IPricingSummaryProps } from '.';

test.each<[IPricingSummaryProps, string]>([
  [{ actualPrice: 1000, discountedPrice: 799, discountText: '20% OFF' }, '₹ 799 1000 20% OFF'],
  [{ actualPrice: 1000, discountedPrice: 1000 }, '₹ 1000'],
  [{ actualPrice: 1000, discountedPrice: 1200 }, '₹ 1000'],
  [{ actualPrice: 1000, discountedPrice: null }, '₹ 1000'],
  [{ actualPrice: 1000, discountedPrice: 0 }, '₹ 0 1000'],
  [{ actualPrice: 1000, discountedPrice: 799, displayDiscountedPrice: 699 }, '₹ 699 1000'],
  [{ actualPrice: 1000, discountedPrice: 799, displayDiscountedPrice: 0 }, '₹ 799 1000'],
  [{ actualPrice: 700, discountedPrice: 650, displayDiscountedPrice: 750 }, '₹ 700'],
  [{ actualPrice: 199, isFree: true }, 'FREE 199'],
  [{ actualPrice: 199, isFree: true, placeholder: 'Gift' }, 'Gift 199'],
  [{ actualPrice: null as never, discountText: {} as never, config: null as never }, '₹ 0'],
])('%j reads "%s"', async (props, expected) => {
  await render(<PricingSummary {...props} />);
  const texts = screen.getAllByText(/.+/).map((text) => text.props.children);
  expect(texts.join(' ')).toBe(expected);
});

test('only the large size explains the price', async () => {
  const draw = (size: 'MEDIUM' | 'LARGE') => <PricingSummary actualPrice={499} config={{ size }} />;
  await render(draw('LARGE'));
  expect(screen.getByText('MRP Inclusive of all Taxes')).toBeOnTheScreen();
  await screen.rerender(draw('MEDIUM'));
  expect(screen.queryByText('MRP Inclusive of all Taxes')).toBeNull();
});

const Sheet = ({ billingSummary, onModalClose }: IPaymentSummarySheetProps) => (
  <Pressable onPress={onModalClose}>
    <Text>{`Price details of ${JSON.stringify(billingSummary)}`}</Text>
  </Pressable>
);

test('an order that costs nothing opens its price details', async () => {
  const toggleBS = jest.fn();
  const order = { openBS: true, isTotalAmountZero: true, billingSummary: { total: 0 }, toggleBS };
  const draw = (change?: IPricingSummaryProps) => <PricingSummary PaymentSummarySheet={Sheet} {...order} {...change} />;
  await render(draw());
  await userEvent.press(screen.getByText('Price details of {"total":0}'));
  expect(toggleBS).toHaveBeenCalledTimes(1);

  for (const change of [{ openBS: false }, { isTotalAmountZero: false }, { billingSummary: null }]) {
    await screen.rerender(draw(change));
    expect(screen.queryByText(/Price details/)).toBeNull();
  }
});
