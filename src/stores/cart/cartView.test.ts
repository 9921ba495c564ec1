import { cartInitialState, type CartRecord, readCart } from './cartRecord';
import { readDiscountState, readPricing, readTotalAmount } from './cartView';

const cart = (fields: object): CartRecord => ({ ...cartInitialState, ...readCart({ ...fields }) });
const BILL = { billingSummary: { analyticsInfo: { subtotal: 1200, discountAmount: 300 } }, savedAmount: '₹300' };

test.each([
  [
    'a record of them comes first, then the cart itself, then the bill',
    { ...BILL, pricing: { displayDiscountedPrice: 900, discountText: null }, discountText: '25% off', subTotal: 1100 },
    { displayDiscountedPrice: 900, discountText: '25% off', subTotal: 1100, actualPrice: 1200 },
  ],
  [
    'the rows of a bill are no record of them',
    { ...BILL, pricing: [{ label: 'Total', value: '₹900' }], displayDiscountedPrice: 900 },
    { displayDiscountedPrice: 900, subTotal: 1200, actualPrice: 1200, discountAmount: 300, savingsBottomText: '₹300' },
  ],
  ['the cart’s own discount comes before the bill’s', { ...BILL, discountAmount: 120 }, { discountAmount: 120 }],
  ['the wallet may pay all', { discountedPrice: 0 }, { discountedPrice: 0 }],
  ['what is left to pay may come as a text', { discountedPrice: '649.00' }, { discountedPrice: 649 }],
])('prices: %s', (_, fields, pricing) => {
  expect(readPricing(cart(fields))).toMatchObject(pricing);
});

test.each([{}, { discountedPrice: null }, { pricing: { discountedPrice: '' } }])(
  'a cart with %j offers no order without payment',
  (fields) => expect(readPricing(cart(fields))).not.toHaveProperty('discountedPrice'),
);

test.each([
  ['', undefined],
  ['₹1,299', 1299],
  ['1299.5', 1299.5],
  [0, 0],
])('the total amount %j is %j', (totalAmount, amount) => {
  expect(readTotalAmount(cart({ totalAmount }))).toBe(amount);
});

test('the state of the discounts holds the coupon and what came of it', () => {
  const coupon = { isApplied: true, value: 'HAIR10' };
  const discountStatus = { coupon: { type: 'warning', label: 'This coupon has expired.' } };
  const appliedDiscount = { discount: { coupon }, discountStatus };
  expect(readDiscountState(cart({ appliedDiscount }))).toEqual({ coupon, discountStatus });
});

const [OIL, WAX] = [{ sku: 'oil' }, { sku: 'wax' }];

test.each([
  ['bare products', [OIL, { title: 'No SKU' }, WAX], [{ title: '', products: [OIL, WAX] }]],
  [
    'groups',
    [
      { title: 'Hair', products: [OIL, null] },
      { title: 'Skin', products: [] },
    ],
    [{ title: 'Hair', products: [OIL] }],
  ],
  ['no list', {}, []],
])('recommendations that come as %s', (_, recommended, groups) => {
  expect(cart({ recommended }).recommended).toEqual(groups);
});
