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
}

/** Cards in as many columns as suit the window. Takes what the platform's list takes. */
export function ResponsiveGrid<Item>(props: IResponsiveGridProps<Item>) {
  const { gridConfig, renderItem, animate = false, columnWrapperStyle, ...list } = props;
  const [containerWidth, setContainerWidth] = useState(0);
  const column = getColumnFromBreakPoints(gridConfig.column, useTheme().DIMENSION.window.width);
  const styles = useThemedStyleSheet(generateStyles, { column, gridConfig, containerWidth });

  function handleLayoutChangeEvent({ nativeEvent }: LayoutChangeEvent) {
    setContainerWidth(nativeEvent.layout.width);
    if (animate) LayoutAnimation.configureNext({ ...LayoutAnimation.Presets.easeInEaseOut, duration: 200 });
  }

  if (!renderItem) return null;
  return (
    <View style={styles.container} onLayout={handleLayoutChangeEvent}>
      {containerWidth > 0 && (
        <FlatList
          {...list}
          // The platform's list can't change its number of columns.
          key={column}
          numColumns={column}
          columnWrapperStyle={column > 1 ? [columnWrapperStyle, styles.gridWrapper] : undefined}
          renderItem={(info) => <View style={styles.grid}>{renderItem(info)}</View>}
        />
      )}
    </View>
  );
}

ResponsiveGrid.ResponsiveGridContainer = ResponsiveContainer;
