/*
 * Pins how sizes are read: '12pxpx' loses only its first 'px', and the '12px' left over is NaN.
 */
import { pxToNumber } from './pxToNumber';

test.each([
  ['12px', 12],
  [8, 8],
  ['', 0],
  [undefined, 0],
  [{}, 0],
  ['12pxpx', NaN],
])('%j is %d', (value, size) => {
  expect(pxToNumber(value)).toBe(size);
});
