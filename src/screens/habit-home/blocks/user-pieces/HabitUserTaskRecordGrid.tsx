import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { Shaped } from '@/core/shape';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { type taskRecord as tile, taskRecordGrid } from './shapes';

export type IHabitUserTaskRecordProps = Shaped<typeof tile>;
export type IHabitUserTaskRecordGridProps = WidgetProps<typeof taskRecordGrid>;

/** One of the customer's records, such as the longest streak. */
export function HabitUserTaskRecord({ label, record, taskRecord }: IHabitUserTaskRecordProps) {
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

interface ICell {
  place: number;
  tiles: number;
  columns: number;
}

function cellStyle({ DLS: { SIZE } }: ITheme, { place, tiles, columns }: ICell): ViewStyle {
  const gap = columns === 3 ? SIZE[1] : SIZE[2];
  const endsRow = columns === 3 ? place % 3 === 2 : place % 2 === 1;
  return { width: tiles === 1 ? SIZE[41] : SIZE[39] / columns, marginRight: endsRow ? 0 : gap, marginBottom: gap };
}

export const HabitUserTaskRecordGrid = behindShape(taskRecordGrid, HabitUserTaskRecordGridView);

function HabitUserTaskRecordGridView({ noOfColumns = 2, userTaskRecord, config }: IHabitUserTaskRecordGridProps) {
  const theme = useTheme();
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.grid, config]}>
      {userTaskRecord.map((item, place) => (
        <View
          key={place}
          style={[cellStyle(theme, { place, tiles: userTaskRecord.length, columns: noOfColumns }), item.config]}
        >
          <HabitUserTaskRecord {...item} />
        </View>
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    // A full row is exactly as wide as the grid, and a rounded pixel must not break it: hence the spare room at its end.
    grid: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center', width: SIZE[42], marginStart: SIZE[1] },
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
