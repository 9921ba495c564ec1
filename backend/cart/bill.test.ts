/*
 * Runs `billOf` on small carts: the first table holds bills without a refusal, the second the
 * reasons for which a coupon takes nothing off.
 */
import { billOf } from './bill.ts';

/** Reduced from `price` and a fifth. */
const one = (price: number, quantity = 1) => ({
  product: { actualPrice: price * 1.2, discountedPrice: price },
  quantity,
});

// In the CARE10 row the list price is 606, and a tenth of 505 is rounded down to 50, so the
// customer saves 101 + 50 = 151.
test.each([
  ['nothing', [], '', 0, { total: 0, toPay: 0, shipping: 0, saved: 0 }],
  ['a small order', [one(100), one(200)], '', 0, { subtotal: 300, shipping: 49, total: 349, toPay: 349, saved: 60 }],
  ['free shipping', [one(250, 2)], '', 0, { subtotal: 500, shipping: 0, total: 500, hasGift: false }],
  ['a gift', [one(500, 3)], '', 0, { subtotal: 1500, hasGift: true }],
  ['a coupon', [one(505)], 'CARE10', 0, { subtotal: 505, couponDiscount: 50, total: 455, saved: 151 }],
  ['a coupon for large orders', [one(2000)], 'CARE200', 0, { couponDiscount: 200, total: 1800 }],
  ['a part from the wallet', [one(500)], 'CARE10', 250, { total: 450, fromWallet: 250, toPay: 200, saved: 150 }],
  ['all from the wallet', [one(100)], '', 250, { total: 149, fromWallet: 149, toPay: 0 }],
])('%s', (_, lines, coupon, walletPoints, bill) => {
  // Fields that a row leaves out go unchecked, except the refusal, which has to be empty
  // throughout.
  expect(billOf(lines, coupon, walletPoints)).toMatchObject({ ...bill, couponRefusal: '' });
});

// The empty cart is reported before the code is looked up. CARE200 starts at 1,999, so 500 leaves
// 1,499 missing.
test.each([
  [[], 'CARE10', 'Your cart is empty.'],
  [[one(500)], 'CARE99', 'This coupon code is not valid.'],
  [[one(500)], 'SUMMER25', 'This coupon has expired.'],
  [[one(500)], 'CARE200', 'Add products worth ₹1,499 more to use this coupon.'],
])('%j with %s: %s', (lines, coupon, couponRefusal) => {
  expect(billOf(lines, coupon)).toMatchObject({ couponRefusal, couponDiscount: 0 });
});
