/*
 * Lays out the customer's records as tiles in a grid. The shape delivers the list and the number
 * of columns, the view hands both to TileGrid, and `cellOf` turns each record into a cell with its
 * own style and a tile. The single tile is exported too and can be used without the grid.
 */
import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { TileGrid } from '../TileGrid';
import { type taskRecord as tile, taskRecordGrid } from './shapes';

export type IHabitUserTaskRecordProps = Shaped<typeof tile>;
export type IHabitUserTaskRecordGridProps = WidgetProps<typeof taskRecordGrid>;

/** One of the customer's records, such as the longest streak. */
export function HabitUserTaskRecord({ label, record, taskRecord }: IHabitUserTaskRecordProps) {
  // The value and the words after it share a baseline. If both don't fit in one line, the words
  // wrap below the value.
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.tile}>
      <Typography variant="body-base-bold">{label}</Typography>
      <View style={styles.value}>
        <Typography variant="heading-lg-regular">{record}</Typography>
        <Typography variant="tag-regular">{taskRecord}</Typography>
      </View>
    </View>
  );
}

export const HabitUserTaskRecordGrid = behindShape(taskRecordGrid, HabitUserTaskRecordGridView);

/**
 * The default of 2 also covers a count of 0, which the shape turns into undefined. `config` exists
 * on two levels: the widget's styles the grid, the item's styles its cell. The whole item is
 * spread into the tile, which reads just the three texts.
 */
function HabitUserTaskRecordGridView({ noOfColumns = 2, userTaskRecord, config }: IHabitUserTaskRecordGridProps) {
  return (
    <TileGrid
      tiles={userTaskRecord}
      columns={noOfColumns}
      style={config}
      cellOf={(item) => ({ style: item.config, children: <HabitUserTaskRecord {...item} /> })}
    />
  );
}

/**
 * When the cell is taller than its content, `flexGrow` stretches the tile and `space-between`
 * keeps the label at the top and the value at the bottom.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    tile: {
      flexGrow: 1,
      justifyContent: 'space-between',
      gap: SIZE[0.5],
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[200],
      boxShadow: `0 2px 6px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.15)}`,
    },
    value: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: SIZE[0.5] },
  });
