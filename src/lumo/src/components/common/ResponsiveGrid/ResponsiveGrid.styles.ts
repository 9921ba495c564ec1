/*
 * Derives a grid's card width and spacing. The gap depends on the window's width, the card width
 * on that of the container.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';
import { type BreakpointTable, cardWidth, getGapFromBreakPoints } from '../ResponsiveContainer';

export interface IGridConfig {
  /** Whole numbers of columns by window width. */
  column?: BreakpointTable;
  /** Space between cards by window width. */
  gap?: BreakpointTable;
}

interface Params {
  column: number;
  gridConfig: IGridConfig;
  containerWidth: number;
  pageMargin?: number;
}

/**
 * A list with one column has no row wrapper, so there `loneGrid` carries the side margin.
 */
export function generateStyles({ DIMENSION }: ITheme, { column, gridConfig, containerWidth, pageMargin }: Params) {
  const gap = getGapFromBreakPoints(gridConfig.gap, DIMENSION.window.width);
  // Margins come off before the width is shared: 380 wide with margins of 16, two columns and a
  // gap of 8 gives (380 - 32 - 8) / 2 = 170.
  const width = cardWidth(containerWidth - 2 * (pageMargin ?? 0), column, gap);
  return StyleSheet.create({
    // Takes back the space below the last row.
    container: { alignSelf: 'center', flexGrow: 1, flexShrink: 1, marginBottom: -gap },
    page: { flex: 1 },
    gridWrapper: {
      flexDirection: 'row',
      flexGrow: 1,
      justifyContent: 'flex-start',
      columnGap: gap,
      marginHorizontal: pageMargin,
    },
    grid: { width, maxWidth: width, flexGrow: 1, marginBottom: gap },
    loneGrid: { marginHorizontal: pageMargin },
  });
}
