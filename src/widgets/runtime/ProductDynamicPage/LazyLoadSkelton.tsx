import { StyleSheet, View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

/** Stands for a widget whose data is on its way. */
export function LazyLoadSkelton() {
  const { SIZE } = useTheme().DLS;
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.column}>
      <SkeletonBone width="50%" height={SIZE[12]} style={styles.bone} />
      <SkeletonBone height={SIZE[3.5]} style={styles.bone} />
      <SkeletonBone height={SIZE[3.5]} style={styles.bone} />
      <SkeletonBone height={SIZE[3.5]} style={styles.bone} />
      <SkeletonBone height={SIZE[12]} style={styles.bone} />
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({
    column: { marginVertical: SIZE[3.5] },
    bone: { marginHorizontal: SIZE[2], marginBottom: SIZE[1], borderRadius: BORDER_RADIUS[1] },
  });
