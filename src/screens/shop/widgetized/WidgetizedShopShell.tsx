import { range } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export function WidgetizedShopShell() {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.page} testID="widgetizedShopShell">
      <View style={styles.bar}>
        {range(6).map((at) => (
          <SkeletonBone key={at} width={140} height={100} style={styles.bone} />
        ))}
      </View>
      <View style={styles.column}>
        <SkeletonBone height={80} style={styles.bone} />
        <SkeletonBone height={140} style={styles.bone} />
        {range(2).map((at) => (
          <View key={at} style={styles.row}>
            <SkeletonBone width="48%" height={320} style={styles.bone} />
            <SkeletonBone width="48%" height={320} style={styles.bone} />
          </View>
        ))}
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, flexDirection: 'row', overflow: 'hidden', backgroundColor: COLOR.BACKGROUND[500] },
    bar: { width: '25%', alignItems: 'center', gap: SIZE[1], padding: SIZE[1] },
    column: { flex: 1, gap: SIZE[1], padding: SIZE[1], paddingLeft: 0 },
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    bone: { maxWidth: '100%', borderRadius: BORDER_RADIUS[1] },
  });
