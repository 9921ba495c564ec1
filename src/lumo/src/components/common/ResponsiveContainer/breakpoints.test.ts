/*
 * Checks the lookup by window width and the card widths that follow from it.
 */
import { cardWidth, getColumnFromBreakPoints, getGapFromBreakPoints, getNoOfVisibleViewsFromBreakpoint } from '.';

const COLUMNS = { 320: 1, 360: 2, 492: 3, 1024: 4 };

// A key counts once the window is wider than it: 360 still has one column, 361 has two. A table
// without a matching entry gives the default of 2.
test.each([
  [300, COLUMNS, 1],
  [360, COLUMNS, 1],
  [361, COLUMNS, 2],
  [1024, COLUMNS, 3],
  [2000, COLUMNS, 4],
  [300, { 360: 5 }, 2],
  [800, undefined, 2],
])('a window %d wide has of %j the columns %d', (width, table, columns) => {
  expect(getColumnFromBreakPoints(table, width)).toBe(columns);
});

test('without a table there are two cards in view with a gap of 8, and a gap can be 0', () => {
  expect(getNoOfVisibleViewsFromBreakpoint(undefined, 400)).toBe(2);
  expect(getGapFromBreakPoints(undefined, 400)).toBe(8);
  expect(getGapFromBreakPoints({ 320: 0 }, 400)).toBe(0);
});

// With 2.1 cards two gaps are in view: (360 - 2 * 8) / 2.1 = 163.81.
test.each([
  [380, 2, 8, 186],
  [700, 3, 16, 222.667],
  [360, 2.1, 8, 163.81],
  [1000, 4.1, 16, 228.293],
  [360, 1, 8, 360],
])('in %d, %d cards with gaps of %d are %d wide', (width, count, gap, expected) => {
  expect(cardWidth(width, count, gap)).toBe(expected);
});
