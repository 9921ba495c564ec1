/*
 * Runs `hasGap` on style texts as they stand between JSX braces, against one sample sheet.
 */
import { hasGap } from './listGap.ts';

/**
 * Only `page` and `rows` set a gap; elsewhere `gap` is a value or `columnGap`.
 */
const SHEET = `
  page: { gap: SIZE[1] },
  rows: { padding: SIZE[2], gap },
  plain: { width: 2 * side + gap, padding: gap, margin: gap },
  wide: { columnGap: SIZE[1] },
`;

test.each([
  ['{{ padding: 8, gap: SIZE[1] }}', true],
  ['{[styles.plain, { rowGap: 8 }]}', true],
  ['{styles.rows}', true],
  ['{[styles.plain, isLong && styles.page]}', true],
  ['{styles.plain}', false],
  ['{styles.wide}', false],
  ['{[styles.item, { padding: gap }]}', false],
])('%s has a gap: %s', (style, expected) => {
  expect(hasGap(style, [SHEET])).toBe(expected);
});
