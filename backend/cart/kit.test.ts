import { createPhone } from '@testing/phone';

import { MEERA } from '../data/people.ts';

const set = (qty: number, ...skus: string[]) => ({ cartItems: skus.map((sku) => ({ action: 'update', qty, sku })) });

const offered = ({ data }: { data?: { checkoutInfo?: unknown } }) =>
  (data?.checkoutInfo as { milestoneTier?: { state: string; discountText: string } }).milestoneTier;

test.each([
  ['KIT2', ['ZV1001', 'ZV1002'], 'UNLOCKED'],
  ['KIT3', ['ZV1001', 'ZV1002', 'ZV1025'], undefined],
])('a large cart with %s is offered the coupon of its milestone where that saves more', async (coupon, skus, state) => {
  const { ask } = createPhone();
  await ask('POST', 'cart/V2', set(skus.includes('ZV1025') ? 0 : 1, 'ZV1025'));
  const products = Object.fromEntries(skus.map((sku) => [sku, 1]));
  expect(offered(await ask('POST', 'cart/multi-product-atc', { products, coupon }))?.state).toBe(state);
});

test('a kit stands apart from other products, alone gets its discount, outlasts a login and takes its coupon with it', async () => {
  const { ask, headers, logIn } = createPhone();
  const kit = await ask('POST', 'cart/multi-product-atc', { products: { ZV1001: 1, ZV1002: 1 }, coupon: 'KIT2' });
  headers.cartid = String(kit.data?.id);
  await logIn(MEERA.phoneNumber);

  expect((await ask('POST', 'cart/V2', set(1, 'ZV1005'))).data).toMatchObject({
    products: [{ id: 'ZV1005' }],
    byokProducts: { products: [{ id: 'ZV1001' }, { id: 'ZV1002' }], pricingSummary: { discountText: '10% OFF' } },
    discountText: kit.data?.discountText,
  });
  expect((await ask('POST', 'cart/V2', set(0, 'ZV1001'))).data).toMatchObject({
    appliedDiscount: { discountStatus: { coupon: { label: 'This coupon is for a kit of 2 products.' } } },
  });
  expect((await ask('POST', 'cart/V2', set(0, 'ZV1002'))).data).toMatchObject({
    byokProducts: { products: [] },
    appliedDiscount: { discount: { coupon: { value: '' } } },
  });
});
