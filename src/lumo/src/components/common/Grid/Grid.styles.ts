import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

/** Lengths are those of a window 360 wide; others have more or less. */
export interface IGridConfig {
  noOfColumns?: number;
  gridColumnGap?: number;
  /** As wide as the one between columns, unless it is given. */
  gridRowGap?: number;
  /** Space at the sides. */
  gridMargin?: number;
}

export function generateStyles({ DIMENSION }: ITheme, config: IGridConfig) {
  const { width } = DIMENSION.window;
  const scaled = (length: number) => (length / 360) * width;
  const columnGap = scaled(config.gridColumnGap || 10);
  const rowGap = config.gridRowGap ? scaled(config.gridRowGap) : columnGap;
  const margin = scaled(config.gridMargin || 15);
  return StyleSheet.create({
    list: { flexGrow: 0 },
    // The outer cells bring half a gap of their own.
    content: { marginHorizontal: margin - columnGap / 2 },
    cell: {
      width: (width - 2 * margin + columnGap) / (config.noOfColumns || 3),
      paddingHorizontal: columnGap / 2,
      paddingVertical: rowGap / 2,
    },
  });
}
