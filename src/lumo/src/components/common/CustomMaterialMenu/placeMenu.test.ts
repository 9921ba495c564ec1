/*
 * Checks on which side of its anchor a menu opens and how much room it gets.
 */
import { type Frame, placeMenu } from './placeMenu';

const WINDOW = { width: 360, height: 640 };
const anchorAt = (x: number, y: number): Frame => ({ x, y, width: 28, height: 28 });

// An anchor at y 600 ends at 628, which leaves 640 - 628 - 8 = 4 below and 592 above, so a menu of
// 100 opens above it.
test.each([
  ['top left', anchorAt(16, 100), 100, { top: 128, left: 16, maxHeight: 504, maxWidth: 336 }],
  ['top right', anchorAt(316, 100), 100, { top: 128, right: 16, maxHeight: 504, maxWidth: 336 }],
  ['lower half, with room below', anchorAt(316, 400), 100, { top: 428, right: 16, maxHeight: 204 }],
  ['bottom right', anchorAt(316, 600), 100, { bottom: 40, right: 16, maxHeight: 592, maxWidth: 336 }],
  ['middle, with room for the menu nowhere', anchorAt(16, 200), 900, { top: 228, maxHeight: 404 }],
  ['half out of the window', anchorAt(-14, 100), 100, { top: 128, left: 8, maxWidth: 344 }],
])('the menu of an anchor at the %s', (_, anchor, height, place) => {
  // Keys that a row leaves out are not compared.
  expect(placeMenu(anchor, WINDOW, height)).toMatchObject(place);
});
