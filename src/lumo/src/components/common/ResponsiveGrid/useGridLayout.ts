import { useState } from 'react';
import { LayoutAnimation, type LayoutChangeEvent } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import { getColumnFromBreakPoints } from '../ResponsiveContainer';
import { generateStyles, type IGridConfig } from './ResponsiveGrid.styles';

export interface IGridLayout {
  gridConfig: IGridConfig;
  /** Glides to a new layout instead of jumping. */
  animate?: boolean;
}

export const glideToLayout = () =>
  LayoutAnimation.configureNext({ ...LayoutAnimation.Presets.easeInEaseOut, duration: 200 });

/** How many columns a grid has, and how wide they are. One that is the page is as wide as the window until measured. */
export function useGridLayout({ gridConfig, animate, pageMargin }: IGridLayout & { pageMargin?: number }) {
  const windowWidth = useTheme().DIMENSION.window.width;
  const [containerWidth, setContainerWidth] = useState(pageMargin === undefined ? 0 : windowWidth);
  const column = getColumnFromBreakPoints(gridConfig.column, windowWidth);
  const styles = useThemedStyleSheet(generateStyles, { column, gridConfig, containerWidth, pageMargin });

  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    // A browser lays a covered screen out 0 wide. Its list stays, or it would lose its place.
    setContainerWidth((before) => nativeEvent.layout.width || before);
    if (animate) glideToLayout();
  }
  return { column, isMeasured: containerWidth > 0, styles, onLayout };
}
