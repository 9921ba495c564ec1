/** Window widths from which on something is laid out for larger screens. */
export const BREAKPOINTS_VALUES = { lg: 768, '2xl': 1024 };

/** A value for each window width that is wider than the key. */
export type BreakpointTable = Readonly<Record<number, number>>;

/** Windows that are wider than no key take the entry of the narrowest phones. */
const NARROWEST = 320;

function findBreakpoint(table: BreakpointTable, windowWidth: number): number {
  const passed = Object.keys(table)
    .map(Number)
    .filter((key) => key < windowWidth);
  return passed.length ? Math.max(...passed) : NARROWEST;
}

const lookUpOr = (fallback: number) => (table: BreakpointTable | undefined, windowWidth: number) =>
  table?.[findBreakpoint(table, windowWidth)] ?? fallback;

export const getColumnFromBreakPoints = lookUpOr(2);
export const getGapFromBreakPoints = lookUpOr(8);
export const getNoOfVisibleViewsFromBreakpoint = lookUpOr(2);

/** How many gaps lie within the visible width: 2 between two whole cards and a bit of the third. */
export const getMarginCount = (visibleCount: number) => Math.max(0, Math.ceil(visibleCount - 1));

/** Width of one of `count` cards that share `width`, to three decimals. */
export const cardWidth = (width: number, count: number, gap: number) =>
  Math.round(((width - gap * getMarginCount(count)) / count) * 1000) / 1000;
