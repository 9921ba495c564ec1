import { createPhone } from '@testing/phone';

import { MEERA, TARA } from '../../data/people.ts';

const add = (qty: number) => ({ cartItems: [{ action: 'add', qty, sku: 'ZV1001' }] });

async function phoneOf(phoneNumber: string) {
  const phone = createPhone();
  await phone.logIn(phoneNumber);
  return phone;
}

test('the list says of each coupon what applying it does, and offers a top-up to customers only', async () => {
  const { ask } = await phoneOf(MEERA.phoneNumber);
  await ask('POST', 'cart/V2', add(3));
  const offers = (await ask('GET', 'offers/cart')).data?.availableCoupons as Record<string, unknown>[];
  expect(offers.map(({ isApplicable }) => isApplicable)).toEqual([false, true, true, false, false, true]);
  for (const { code, isApplicable, dynamicText } of offers.filter(({ type }) => type === 'coupon')) {
    const { isError, message, data } = await ask('POST', 'cart/apply-discount', { type: 'coupon', value: code });
    expect([isApplicable, dynamicText]).toEqual([!isError, message || data?.discountText]);
  }
  expect(JSON.stringify(await createPhone().ask('GET', 'offers/cart'))).not.toContain('walletRecharge');
});

test('cards are listed and deleted for their owner alone', async () => {
  const { ask, logIn } = await phoneOf(TARA.phoneNumber);
  const list = () => ask('GET', `wallet/list-cards?customerId=${MEERA.juspayCustomerId}`);
  const remove = () => ask('POST', 'wallet/delete-card', { cardtoken: 'card_7f3a91c2' });
  expect([await list(), await remove()]).toMatchObject([{ status: 403 }, { status: 404 }]);

  await logIn(MEERA.phoneNumber);
  expect(await remove()).toMatchObject({ data: { deleted: true } });
  expect(await list()).toMatchObject({ data: { cards: [{ card_brand: 'AMEX' }] } });
});

test.each([
  [MEERA.phoneNumber, {}, [true, true]],
  [MEERA.phoneNumber, { type: 'wallet', amount: 9000 }, [true, false]],
  [TARA.phoneNumber, {}, [false, false]],
])('%s may pay later for %j: %j', async (phoneNumber, purchase, verdicts) => {
  const { ask } = await phoneOf(phoneNumber);
  expect(await ask('POST', 'wallet/eligibility', { deviceParams: {}, ...purchase })).toMatchObject({
    data: { wallets: verdicts.map((isEligible) => ({ isEligible })) },
  });
});
