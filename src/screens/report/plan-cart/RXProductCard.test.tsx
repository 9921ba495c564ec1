import { fireEvent, render, screen } from '@testing-library/react-native';

import { RXProductCard } from './RXProductCard';

const oil = { sku: 'A', title: 'Oil', rxType: 'Essential', pricing: { actualPrice: 500, discountedPrice: 400 } };

test.each([
  ['a discount', oil.pricing, false, ['₹500', '₹400'], 1],
  ['no discount', { actualPrice: 500, discountedPrice: 500 }, false, ['₹500'], 1],
  ['no price', {}, false, [], 0],
  ['a gift', oil.pricing, true, ['₹500', 'FREE!'], 0],
])('a line with %s', async (_, pricing, isFree, prices, steppers) => {
  await render(<RXProductCard product={{ ...oil, pricing }} state={{ quantity: 1 }} isFree={isFree} />);
  expect(screen.queryAllByText(/₹|FREE/).map(({ props }) => props.children)).toEqual(prices);
  expect(screen.queryAllByTestId('productQuantity').length).toBe(steppers);
  expect(screen.queryAllByLabelText('Oil').length).toBe(isFree ? 0 : 1);
});

test('a removed product warns by its type, and leaves its list only when it is back in the cart', async () => {
  const actions = { onAddToCart: jest.fn().mockResolvedValueOnce(false), deleteRemovedProducts: jest.fn() };
  const alerts = { essential: { text: 'You need this' } };
  await render(<RXProductCard product={oil} state={{ quantity: 0 }} productRemovedAlert={alerts} actions={actions} />);
  expect(screen.getByText('You need this')).toBeTruthy();
  await fireEvent.press(screen.getByText('Add'));
  expect(actions.deleteRemovedProducts).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Add'));
  expect(actions.onAddToCart).toHaveBeenLastCalledWith(oil, 'rx_cart');
  expect(actions.deleteRemovedProducts.mock.calls).toEqual([[oil]]);
});
