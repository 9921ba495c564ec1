import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';
import { type BreakpointTable, cardWidth, getGapFromBreakPoints } from '../ResponsiveContainer';

export interface ISliderConfig {
  /** How many cards are in view by window width: 2.1 shows two and a bit of the third. */
  visibleNoOfCards?: BreakpointTable;
  /** Space between cards by window width. */
  gap?: BreakpointTable;
}

interface Params {
  visibleNoOfCards: number;
  sliderConfig: ISliderConfig;
  containerWidth: number;
  fixedWidth?: number;
}

export function generateStyles({ DIMENSION }: ITheme, params: Params) {
  const { visibleNoOfCards, sliderConfig, containerWidth, fixedWidth } = params;
  const gap = getGapFromBreakPoints(sliderConfig.gap, DIMENSION.window.width);
  const maxWidth = cardWidth(containerWidth, visibleNoOfCards, gap);
  return StyleSheet.create({
    container: { flexGrow: 1, flexShrink: 1 },
    grid: { width: fixedWidth ?? maxWidth, maxWidth, marginRight: gap },
  });
}
