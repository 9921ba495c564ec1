/*
 * Draws one row: a title, then a thin line that runs on to the row's end.
 */
import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/** Leads from the wallet's part to the ways of paying the rest. */
export function PayExtraCallout({ title = '' }: { title?: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.row}>
      <Typography variant="body-base-regular" style={styles.title}>
        {title}
      </Typography>
      <View style={styles.rule} />
    </View>
  );
}

/**
 * `flexShrink` lets a long title wrap inside the row. The rule has no width of its own and takes
 * what the title leaves, so beside a title that fills the row it disappears.
 */
const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1], paddingHorizontal: SIZE[2] },
    title: { flexShrink: 1, color: COLOR.TEXT.SECONDARY_TEXT },
    rule: { flexGrow: 1, height: STROKE[2], backgroundColor: COLOR.DIVIDERS.DARK },
  });
