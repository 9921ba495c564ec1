/*
 * Checks the slide width on a window 360 wide, for which two gaps of 16 leave 328 and the glimpse
 * of a next slide takes 24 more.
 */
import { ZV_LIGHT_THEME } from '../../../theme';
import { slideWidthOf } from './Slider';

const phone = { ...ZV_LIGHT_THEME, DIMENSION: { window: { width: 360, height: 800 } } };

// Two in view: (360 - 3 * 16 - 24) / 2 = 144, and the factor 1.5 makes it 216.
test.each([
  [5, {}, 304],
  [1, {}, 328],
  [5, { noOfSlidesInView: 2 }, 144],
  [5, { noOfSlidesInView: 2, widthMultipier: 1.5 }, 216],
  [5, { isFullWidth: true }, 360],
  [5, { isFBTProductCard: true }, 184],
])('of %d slides with %j each is %d wide', (length, layout, width) => {
  expect(slideWidthOf(phone, length, layout)).toBe(width);
});
