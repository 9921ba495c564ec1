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
}

export function generateStyles({ DIMENSION }: ITheme, { column, gridConfig, containerWidth }: Params) {
  const gap = getGapFromBreakPoints(gridConfig.gap, DIMENSION.window.width);
  const width = cardWidth(containerWidth, column, gap);
  return StyleSheet.create({
    // Takes back the space below the last row.
    container: { alignSelf: 'center', flexGrow: 1, flexShrink: 1, marginBottom: -gap },
    gridWrapper: { flexGrow: 1, justifyContent: 'flex-start', columnGap: gap },
    grid: { width, maxWidth: width, flexGrow: 1, marginBottom: gap },
  });
}
