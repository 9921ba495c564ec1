import { fireEvent, render, screen } from '@testing-library/react-native';

import { CartItemHandler } from '.';

const product = { sku: 'serum', quantity: 1 };

test.each([
  ['the last unit of a plan', { rxCart: true, quantity: 1 }, true, true],
  ['the last unit of a plan, when the cart refuses', { rxCart: true, quantity: 1 }, false, false],
  ['one of two units of a plan', { rxCart: true, quantity: 2 }, true, false],
  ['the last unit in a plain cart', { quantity: 1 }, true, false],
])('minus on %s', async (_, line, hasWorked, isMoved) => {
  const actions = {
    onCartUpdateProduct: jest.fn().mockResolvedValue(hasWorked),
    addRemovedProducts: jest.fn(),
    handleProductRemoved: jest.fn(),
  };
  await render(<CartItemHandler {...line} product={product} actions={actions} />);
  await fireEvent.press(screen.getByTestId('decrementValue'));

  expect(actions.onCartUpdateProduct.mock.calls).toEqual([[{ action: 'remove' }]]);
  expect(actions.addRemovedProducts.mock.calls).toEqual(isMoved ? [[{ sku: 'serum', quantity: 0 }]] : []);
  expect(actions.handleProductRemoved.mock.calls).toEqual(isMoved ? [[product]] : []);
});

test('plus adds a unit, but neither button works while the cart changes', async () => {
  const actions = { onCartUpdateProduct: jest.fn() };
  await render(<CartItemHandler quantity={1} actions={actions} />);
  await fireEvent.press(screen.getByTestId('incrementValue'));
  await screen.rerender(<CartItemHandler quantity={1} actions={actions} isCartUpdating />);
  await fireEvent.press(screen.getByTestId('incrementValue'));
  await fireEvent.press(screen.getByTestId('decrementValue'));
  expect(actions.onCartUpdateProduct.mock.calls).toEqual([[{ action: 'add' }]]);
});
