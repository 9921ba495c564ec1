/*
 * Wraps each item in a cell and cuts the cells into rows. `useGridLayout` supplies the column
 * count and styles, and its `onLayout` stores the container's width. Until that is known the
 * container renders empty, and the measurement triggers the render with cards.
 */
import { chunk } from 'es-toolkit';
import type { ReactElement } from 'react';
import { View } from 'react-native';

import ResponsiveContainer from '../ResponsiveContainer';
import { type IGridLayout, useGridLayout } from './useGridLayout';

interface IResponsiveGridProps<Item> extends IGridLayout {
  data: readonly Item[];
  /**
   * Without it the index is the key, so an item inserted at the front takes over the state of the
   * one before.
   */
  keyExtractor?: (item: Item, index: number) => string;
  renderItem: (info: { item: Item; index: number }) => ReactElement;
}

/** Cards among other things on a page, in as many columns as suit the window. */
export function ResponsiveGrid<Item>({
  data,
  keyExtractor = (_, index) => String(index),
  renderItem,
  ...layout
}: IResponsiveGridProps<Item>) {
  const { column, isMeasured, styles, onLayout } = useGridLayout(layout);
  // `index` counts through the whole data, not within a row.
  const cells = data.map((item, index) => (
    <View key={keyExtractor(item, index)} style={styles.grid}>
      {renderItem({ item, index })}
    </View>
  ));
  return (
    <View style={styles.container} onLayout={onLayout}>
      {isMeasured &&
        chunk(cells, column).map((row, position) => (
          <View key={position} style={styles.gridWrapper}>
            {row}
          </View>
        ))}
    </View>
  );
}

ResponsiveGrid.ResponsiveGridContainer = ResponsiveContainer;
