import { createPhone } from '@testing/phone';

import { MEERA } from '../data/people.ts';

const set = (qty: number, ...skus: string[]) => ({ cartItems: skus.map((sku) => ({ action: 'update', qty, sku })) });

test.each([
  ['KIT2', { ZV1001: 1, ZV1002: 1 }, 'UNLOCKED'],
  ['KIT3', { ZV1001: 1, ZV1002: 1, ZV1025: 1 }, undefined],
])('beside %s the coupon of the milestone is offered only where it saves more', async (coupon, products, state) => {
  const { ask, logIn } = createPhone();
  await logIn(MEERA.phoneNumber);
  await ask('POST', 'cart/V2', set(1, 'ZV1025'));
  const { data } = await ask('POST', 'cart/multi-product-atc', { products, coupon });
  const checkoutInfo = data?.checkoutInfo as { milestoneTier?: { state: string } } | undefined;
  expect(checkoutInfo?.milestoneTier?.state).toBe(state);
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

test.each([
  ['CARE10', 'CARE10'],
  ['CARE50', 'KIT2'],
])('beside a kit and with %s that coupon is in force with which the cart costs less', async (code, cheaper) => {
  const { ask, headers, logIn } = createPhone();
  async function couponAfter(...request: Parameters<typeof ask>): Promise<string> {
    const { data } = await ask(...request);
    return (data as { appliedDiscount: { discount: { coupon: { value: string } } } }).appliedDiscount.discount.coupon
      .value;
  }
  headers.cartid = String((await ask('POST', 'cart/V2', set(3, 'ZV1005'))).data?.id);
  await ask('POST', 'cart/apply-discount', { type: 'coupon', value: code });
  const kit = { products: { ZV1001: 1, ZV1002: 1 }, coupon: 'KIT2' };
  expect(await couponAfter('POST', 'cart/multi-product-atc', kit)).toBe(cheaper);
  expect(await couponAfter('POST', 'cart/V2', set(0, 'ZV1005'))).toBe('KIT2');
  await logIn(MEERA.phoneNumber);
  expect(await couponAfter('POST', 'cart/V2', set(3, 'ZV1005'))).toBe(cheaper);
  expect(await couponAfter('POST', 'cart/V2', set(0, 'ZV1001', 'ZV1002'))).toBe(code);
});
