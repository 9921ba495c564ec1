/*
 * Draws one row of image and text for each entry of the list, in the order given, and nothing for
 * an empty or missing list. The rows take no handler, so nothing here reacts to a press.
 */
import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { distinctKeys } from '@/utils/distinctKeys';

import type { checklistRow } from './shape';

type Row = Shaped<typeof checklistRow>;

interface IHabitTaskListProps {
  listData?: readonly Row[];
  nativeIds?: { card?: string };
}

/** A checklist, only to be read. */
export function HabitTaskList({ listData = [], nativeIds }: IHabitTaskListProps) {
  const styles = useThemedStyleSheet(generateStyles);
  if (listData.length === 0) return null;
  // One key for each row, looked up by the same index in the `map` below; both lists have to keep
  // the same order.
  const keys = distinctKeys(listData);
  return (
    <View style={styles.list}>
      {listData.map((row, place) => (
        <TaskCard key={keys[place]} {...row} nativeId={nativeIds?.card} />
      ))}
    </View>
  );
}

/**
 * `nativeId` is the same for each row, since the list has a single `card` id to hand out.
 */
function TaskCard({ text, image, listTextColor, nativeId }: Row & { nativeId?: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BRAND_TEXT } = useTheme().DLS.COLOR.TEXT;
  return (
    <View nativeID={nativeId} style={styles.row}>
      <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={styles.image} />
      <Typography variant="subheading-regular" color={listTextColor ?? BRAND_TEXT} style={styles.text}>
        {text}
      </Typography>
    </View>
  );
}

/**
 * `flex: 1` gives the text the width left beside the fixed image, so a long task wraps instead of
 * running out of the row.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    list: { gap: SIZE[1], paddingHorizontal: SIZE[2] },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    image: { width: SIZE[3], height: SIZE[3] },
    text: { flex: 1 },
  });
