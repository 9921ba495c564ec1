import { StyleSheet, View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

export function MiniProductPageBottomSheetAppShell({ isVisible = true }: { isVisible?: boolean }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { SIZE } = useTheme().DLS;
  if (!isVisible) return null;
  return (
    <View accessible accessibilityRole="progressbar" accessibilityLabel="Loading the product" style={styles.shell}>
      <SkeletonBone width="100%" height={SIZE[30]} />
      <SkeletonBone width="40%" height={SIZE[1]} style={styles.dots} />
      <View style={styles.texts}>
        <SkeletonBone width="30%" height={SIZE[1]} />
        <SkeletonBone width="100%" height={SIZE[2]} />
        <SkeletonBone width="50%" height={SIZE[1]} />
        <SkeletonBone width="50%" height={SIZE[2]} style={styles.heading} />
        <SkeletonBone width="100%" height={SIZE[30]} />
        <SkeletonBone width="100%" height={SIZE[30]} />
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    shell: { height: '100%', gap: SIZE[2], overflow: 'hidden' },
    dots: { alignSelf: 'center' },
    texts: { gap: SIZE[1], marginHorizontal: SIZE[2] },
    heading: { marginTop: SIZE[3] },
  });
