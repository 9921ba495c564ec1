import { useState } from 'react';
import { FlatList, type FlatListProps, LayoutAnimation, type LayoutChangeEvent, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import ResponsiveContainer, { getColumnFromBreakPoints } from '../ResponsiveContainer';
import { generateStyles, type IGridConfig } from './ResponsiveGrid.styles';

export interface IResponsiveGridProps<Item> extends Omit<FlatListProps<Item>, 'numColumns'> {
  gridConfig: IGridConfig;
  /** Glides to a new layout instead of jumping. */
  animate?: boolean;
  /**
   * For a grid that is the page: it fills its parent and scrolls by itself. The rows keep this distance from the sides,
   * while header and footer have the whole width.
   */
  pageMargin?: number;
}

/** Cards in as many columns as suit the window. Takes what the platform's list takes. */
export function ResponsiveGrid<Item>(props: IResponsiveGridProps<Item>) {
  const { gridConfig, renderItem, animate = false, pageMargin, columnWrapperStyle, ...list } = props;
  const windowWidth = useTheme().DIMENSION.window.width;
  const [containerWidth, setContainerWidth] = useState(pageMargin === undefined ? 0 : windowWidth);
  const column = getColumnFromBreakPoints(gridConfig.column, windowWidth);
  const styles = useThemedStyleSheet(generateStyles, { column, gridConfig, containerWidth, pageMargin });

  function handleLayoutChangeEvent({ nativeEvent }: LayoutChangeEvent) {
    // A browser lays a covered screen out 0 wide. Its list stays, or it would lose its place.
    setContainerWidth((before) => nativeEvent.layout.width || before);
    if (animate) LayoutAnimation.configureNext({ ...LayoutAnimation.Presets.easeInEaseOut, duration: 200 });
  }

  if (!renderItem) return null;
  return (
    <View style={pageMargin === undefined ? styles.container : styles.page} onLayout={handleLayoutChangeEvent}>
      {containerWidth > 0 && (
        <FlatList
          {...list}
          // The platform's list can't change its number of columns.
          key={column}
          numColumns={column}
          columnWrapperStyle={column > 1 ? [columnWrapperStyle, styles.gridWrapper] : undefined}
          renderItem={(info) => <View style={[styles.grid, column === 1 && styles.loneGrid]}>{renderItem(info)}</View>}
        />
      )}
    </View>
  );
}

ResponsiveGrid.ResponsiveGridContainer = ResponsiveContainer;
