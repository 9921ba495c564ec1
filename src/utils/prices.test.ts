import { findValueFromId, transformPriceToNumber } from './prices';

test.each([
  ['₹1,250.50', 1250.5],
  ['-₹100', -100],
  ['Rs. 1,200', 1200],
  ['', 0],
  ['1.2.3', NaN],
  [250, 0],
  [null, 0],
])('the price %p is %p', (price, expected) => expect(transformPriceToNumber(price)).toBe(expected));

test.each([
  ['SUBTOTAL', 1250],
  ['SHIPPING', 1.2],
  ['WALLET', NaN],
  ['GIFT', NaN],
  ['ABSENT', NaN],
])('the price row %s tells %p', (id, expected) => {
  const rows = [
    { id: 'SUBTOTAL', value: '₹1,250' },
    { id: 'SUBTOTAL', value: '₹1' },
    { id: 'SHIPPING', value: '1.2.3' },
    { id: 'WALLET', value: '₹' },
    { id: 'GIFT' },
  ];
  expect(findValueFromId(rows, id)).toBe(expected);
});
