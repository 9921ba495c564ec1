import { createPhone } from '@testing/phone';

import { createBackend } from '../app.ts';

const change = (action: string, qty: number, sku = 'ZV1001') => ({ cartItems: [{ action, qty, sku }] });

test('the sums follow each change, and a refused one changes nothing', async () => {
  const { ask, headers } = createPhone();
  const empty = await ask('GET', 'cart/V2');
  expect(empty).toMatchObject({ data: { id: expect.any(String), totalItems: 0, totalAmount: '₹0', products: [] } });
  headers.cartid = String(empty.data?.id);

  await ask('POST', 'cart/V2', change('add', 3));
  await ask('POST', 'cart/V2', change('remove', 1));
  expect(await ask('POST', 'cart/V2', change('add', 1, 'ZV1002'))).toMatchObject({
    data: { id: headers.cartid, totalItems: 3, totalAmount: '₹1,207', savedAmount: '₹290', discountedPrice: 1207 },
  });

  const mixed = { cartItems: [change('update', 0).cartItems, change('add', 1, 'unknown').cartItems].flat() };
  expect(await ask('POST', 'cart/V2', mixed)).toMatchObject({ isError: true, data: { totalItems: 3 } });
  expect(await ask('POST', 'cart/V2', change('add', 9))).toMatchObject({ isError: true, data: { totalItems: 3 } });
  expect(await ask('POST', 'cart/V2', change('add', -1))).toMatchObject({ status: 400 });

  expect(await ask('POST', 'cart/V2', change('update', 0))).toMatchObject({ data: { totalItems: 1 } });
  expect(await ask('GET', 'cart/V2?minicart=true')).toMatchObject({ data: { cartCount: 1 } });
});

test('a guest’s basket goes with the login; nobody else’s cart can be read by its id', async () => {
  const backend = createBackend({ brand: 'ZV' });
  const [phone, stranger] = [createPhone(backend), createPhone(backend)];
  phone.headers.cartid = String((await phone.ask('POST', 'cart/V2', change('add', 2))).data?.id);
  await phone.logIn('9000000000');
  const cart = await phone.ask('GET', 'cart/V2');
  expect(cart).toMatchObject({ data: { totalItems: 2 } });

  stranger.headers.cartid = String(cart.data?.id);
  expect(await stranger.ask('GET', 'cart/V2')).toMatchObject({ data: { totalItems: 0 } });
});

test('an order is ordered again only by whom it belongs to', async () => {
  const phone = createPhone();
  await phone.logIn('9000000001');
  expect(await phone.ask('POST', 'cart/ZV100245/reorder', {})).toMatchObject({ status: 404 });
  await phone.logIn('9000000000');
  expect(await phone.ask('POST', 'cart/ZV100245/reorder', {})).toMatchObject({ data: { totalItems: 2 } });
});
