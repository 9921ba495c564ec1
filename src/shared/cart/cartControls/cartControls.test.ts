import { takeEvents } from '@testing/events';

import { useCartStore } from '@/stores/cart';

import { onAddToCart, onCartUpdateProduct } from '.';

test('while the cart changes, whoever presses hears that nothing was done, and nobody else hears of it', async () => {
  useCartStore.setState({ isCartUpdating: true, itemsBeingUpdated: ['oil'] });
  const product = { sku: 'comb' };
  expect([await onCartUpdateProduct({ product, action: 'remove' }), await onAddToCart({ product })]).toEqual([
    false,
    false,
  ]);
  expect([await takeEvents(), useCartStore.getState().itemsBeingUpdated]).toEqual([[], ['oil']]);
});
