import { StyleSheet, View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

const LINES = {
  rating: { width: 240, height: 20, marginBottom: 14 },
  name: { width: 300, height: 22, marginBottom: 2 },
  price: { width: 100, height: 36, marginBottom: 5 },
  tag: { width: 320, height: 31, marginBottom: 40 },
  switchTitle: { width: 195, height: 18, marginBottom: 12 },
};

/** The outline of a product's page, while that loads. */
export function ProductAppShell() {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View accessible accessibilityRole="progressbar" accessibilityLabel="Loading the product" style={styles.shell}>
      <View style={styles.gallery}>
        <View style={styles.imageRow}>
          <SkeletonBone width={340} height={340} style={styles.image} />
        </View>
        <SkeletonBone width={92} height={6} />
      </View>
      {Object.entries(LINES).map(([name, line]) => (
        <SkeletonBone key={name} style={[line, styles.line]} />
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR } }: ITheme) =>
  StyleSheet.create({
    shell: { flex: 1, overflow: 'hidden', paddingHorizontal: 10, backgroundColor: COLOR.BACKGROUND[200] },
    gallery: { alignItems: 'center', marginTop: 10, marginBottom: 30, borderRadius: BORDER_RADIUS[2] },
    imageRow: { width: '100%', alignItems: 'center', marginTop: 15, marginBottom: 20, paddingHorizontal: 10 },
    image: { maxWidth: '100%' },
    line: { marginLeft: 10 },
  });
