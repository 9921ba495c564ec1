/*
 * A loading placeholder for the product preview: a picture with lines beside it, a row of figures,
 * and bars below.
 */
import { StyleSheet, View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/**
 * Serves both as a list to map over and as keys, which are stable because the list is fixed.
 */
const THREE = [0, 1, 2];

/**
 * Takes no props, so it can be shown before anything is known about the product.
 */
export function ProductPreviewShell() {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View testID="productPreviewShell" style={styles.shell}>
      <View style={styles.row}>
        <SkeletonBone style={styles.picture} />
        <View style={styles.lines}>
          {THREE.map((key) => (
            <SkeletonBone key={key} style={styles.line} />
          ))}
        </View>
      </View>
      <View style={styles.row}>
        {THREE.map((key) => (
          <SkeletonBone key={key} style={styles.figure} />
        ))}
      </View>
      {THREE.map((key) => (
        <SkeletonBone key={key} height={50} />
      ))}
    </View>
  );
}

/**
 * The row stretches its children by default, so the lines' column is as high as the picture, and
 * space-evenly spreads the lines over that height.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    shell: { gap: SIZE[2] },
    row: { flexDirection: 'row', gap: SIZE[2] },
    picture: { width: SIZE[12], height: SIZE[12] },
    lines: { flex: 1, justifyContent: 'space-evenly' },
    line: { height: SIZE[2] },
    figure: { flex: 1, height: 20 },
  });
