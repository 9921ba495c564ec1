import { type ComponentType, createElement } from 'react';
import { FlatList, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { generateStyles, type IGridConfig } from './Grid.styles';

export type { IGridConfig } from './Grid.styles';

export interface IGridProps<Item extends object> {
  data?: readonly Item[];
  /** Draws a cell from the fields of its entry. */
  GridItem: ComponentType<Item & { index: number }>;
  config?: IGridConfig;
  /** Handed to each cell in place of its own. */
  actions?: object;
}

const keyOf = ({ id }: { id?: string | number }, index: number) => String(id || `GRID_ITEM_${index}`);

/** Cells in a fixed number of columns, which grow with the window. */
export function Grid<Item extends object>({ data, GridItem, config = {}, actions }: IGridProps<Item>) {
  const styles = useThemedStyleSheet(generateStyles, config);
  const columns = config.noOfColumns || 3;
  return (
    <FlatList
      // The platform's list can't change its number of columns.
      key={columns}
      numColumns={columns}
      data={data}
      keyExtractor={keyOf}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
      renderItem={({ item, index }) => (
        <View style={styles.cell}>{createElement(GridItem, { ...item, ...(actions && { actions }), index })}</View>
      )}
    />
  );
}
