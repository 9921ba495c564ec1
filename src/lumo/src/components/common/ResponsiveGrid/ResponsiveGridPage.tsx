import { FlatList, type FlatListProps, View } from 'react-native';

import { type IGridLayout, useGridLayout } from './useGridLayout';

interface IResponsiveGridPageProps<Item> extends Omit<FlatListProps<Item>, 'numColumns' | 'renderItem'>, IGridLayout {
  renderItem: NonNullable<FlatListProps<Item>['renderItem']>;
  /** The rows keep this distance from the sides, while header and footer have the whole width. */
  pageMargin: number;
}

/** A grid that is the page: it fills its parent and scrolls by itself. Takes what the platform's list takes. */
export function ResponsiveGridPage<Item>(props: IResponsiveGridPageProps<Item>) {
  const { gridConfig, animate, pageMargin, renderItem, ...list } = props;
  const { column, styles, onLayout } = useGridLayout({ gridConfig, animate, pageMargin });
  return (
    <View style={styles.page} onLayout={onLayout}>
      <FlatList
        {...list}
        // The platform's list can't change its number of columns.
        key={column}
        numColumns={column}
        columnWrapperStyle={column > 1 ? styles.gridWrapper : undefined}
        renderItem={(info) => <View style={[styles.grid, column === 1 && styles.loneGrid]}>{renderItem(info)}</View>}
      />
    </View>
  );
}
