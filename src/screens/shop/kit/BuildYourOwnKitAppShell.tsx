import { range } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export function BuildYourOwnKitAppShell() {
  const styles = useThemedStyleSheet(generateStyles);
  const bones = (count: number, width: number, height: number) =>
    range(count).map((at) => <SkeletonBone key={at} width={width} height={height} style={styles.bone} />);
  return (
    <View style={styles.page} testID="buildYourOwnKitAppShell">
      <View style={styles.row}>{bones(4, 140, 40)}</View>
      {bones(1, 140, 40)}
      <View style={[styles.row, styles.grid]}>{bones(6, 160, 305)}</View>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, gap: SIZE[2], padding: SIZE[2], overflow: 'hidden', backgroundColor: COLOR.BACKGROUND[200] },
    row: { flexDirection: 'row', gap: SIZE[1] },
    grid: { flexWrap: 'wrap' },
    bone: { borderRadius: BORDER_RADIUS[1] },
  });
