/*
 * Pins what the field shows for partial, complete and prefixed numbers; `undefined` means the text
 * is refused.
 */
import { typedNumber } from './typedNumber';

test.each([
  ['', ''],
  ['98', '98'],
  ['9198765432', '9198765432'],
  ['+91 98765 43210', '9876543210'],
  ['+1 91 98765-43210', '9876543210'],
  ['09876543210', '9876543210'],
  ['5', undefined],
  ['98a', undefined],
  ['98765432101', undefined],
])('"%s" shows as %s', (text, shown) => {
  expect(typedNumber(text)).toBe(shown);
});
