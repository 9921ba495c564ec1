import { range } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/** The banner and its contacts, while they are on their way. */
export function ContactLazyListShell() {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.column} testID="contacts-skeleton">
      <SkeletonBone height={100} style={styles.bone} />
      {range(4).map((row) => (
        <SkeletonBone key={row} height={40} style={styles.bone} />
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    column: {
      alignSelf: 'stretch',
      alignItems: 'center',
      gap: SIZE[1],
      paddingVertical: SIZE[1],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    bone: { width: '95%', borderRadius: BORDER_RADIUS[1] },
  });
