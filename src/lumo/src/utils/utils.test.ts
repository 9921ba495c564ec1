/*
 * Table tests for the small helpers that the utils index exports: colours, dates, padding, server
 * HTML, discounts, emails, phone numbers and sizes. Each table pairs an input with its exact
 * result, including inputs that must come back unchanged or be refused.
 */
import {
  convertHexToRGBA,
  getFormattedDate,
  getResponsiveSize,
  isDiscountAvailable,
  mappedSizes,
  padZero,
  replaceBr,
  validateEmail,
  validatePhoneNumber,
} from '.';

// Three digits are doubled first: "#FFF" is read as "#FFFFFF".
test.each([
  ['#1A2b3C', 0.5, 'rgba(26, 43, 60, 0.5)'],
  ['#FFF', 1, 'rgba(255, 255, 255, 1)'],
  ['#000000', 0, 'rgba(0, 0, 0, 0)'],
])('%s at opacity %d', (hex, opacity, expected) => {
  expect(convertHexToRGBA(hex, opacity)).toBe(expected);
});

// Half past midnight at +05:30 is 19:00 UTC on the day before, hence the 5th. A time without a
// zone is read as UTC, so the result doesn't depend on the zone of the machine.
test.each([
  ['2024-03-05T22:30:00Z', '5/3/2024'],
  ['2024-03-06T00:30:00+05:30', '5/3/2024'],
  ['2024-03-05 12:00', '5/3/2024'],
  ['2024-03-05 00:00:00', '5/3/2024'],
  ['2024-03-05 12:00:00 UTC', '5/3/2024'],
  [Date.UTC(2024, 11, 31, 23, 59), '31/12/2024'],
  ['yesterday', 'yesterday'],
  ['', ''],
  [null, null],
])('the date %p reads %p', (value, expected) => {
  expect(getFormattedDate(value)).toBe(expected);
});

// A number that is too long loses its front digits: 1234 becomes "34".
test.each([
  [5, 2, '05'],
  [7, 3, '007'],
  [0, 2, '00'],
  [1234, 2, '34'],
])('%d in %d digits', (value, width, expected) => {
  expect(padZero(value, width)).toBe(expected);
});

// Only the form without a blank becomes a line break; other tags just vanish. A link that wraps
// another tag keeps its words, and "abbr" must not be mistaken for a link.
test.each([
  ['One<br/>two<BR/>three', 'One\ntwo\nthree'],
  ['One<br>two<br />three', 'Onetwothree'],
  ['<b class="x">Bold</b> and <a href="https://a.example/">a link</a>plain', 'Bold and plain'],
  ['<a href="#"><i>kept</i></a> <abbr>kept</abbr>', 'kept kept'],
  ['a <> b', 'a <> b'],
])('%s as plain text', (html, expected) => {
  expect(replaceBr(html)).toBe(expected);
});

// A price of 0 is a real price, unlike a missing one.
test.each([
  [799, 1000, true],
  [0, 1000, true],
  [1000, 1000, false],
  [null, 1000, false],
  [undefined, 1000, false],
])('%p instead of %p is a discount: %p', (discountedPrice, price, expected) => {
  expect(isDiscountAvailable(discountedPrice, price)).toBe(expected);
});

test.each(['a@b.co', 'first.last+tag@mail.example.co.in', "o'neil_1@my-site.org"])('%s is an address', (address) => {
  expect(validateEmail(address)?.[0]).toBe(address);
});

test.each([
  '',
  'a.example.com',
  '@example.com',
  'a@example',
  'a@example.com,',
  'a@b@example.com',
  'a @example.com',
  'a@.com',
  'a@b..com',
])('"%s" is no address', (text) => {
  expect(validateEmail(text)).toBeNull();
});

// Both texts fail only after a long scan, which would take far too long if the pattern had to try
// many ways of dividing them.
test('a long wrong address is refused without delay', () => {
  const start = performance.now();
  expect(validateEmail(`a@${'a.'.repeat(50_000)}1`)).toBeNull();
  expect(validateEmail('a'.repeat(100_000))).toBeNull();
  expect(performance.now() - start).toBeLessThan(500);
});

// The last pattern has an unclosed bracket and must give false instead of throwing.
test.each([
  ['9876543210', '^[6-9]\\d{9}$', true],
  ['1876543210', '^[6-9]\\d{9}$', false],
  ['9876543210', '^[6-9', false],
])('phone number %s by %s: %p', (text, pattern, expected) => {
  expect(validatePhoneNumber(text, pattern)).toBe(expected);
});

test('design sizes come as a text and as its number', () => {
  expect(mappedSizes(16)).toBe(`${getResponsiveSize(16)}px`);
});
