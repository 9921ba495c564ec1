import { StyleSheet, View, type ViewStyle } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import SkeletonBone from '../SkeletonBone';

/** A consultation page that is on its way: the top bar, a carousel, the doctor's banner and two more carousels. */
export function ConsultAppShell() {
  const styles = useThemedStyleSheet(generateStyles);
  const carousel = (height: number, gap: ViewStyle) => (
    <View style={[styles.carousel, gap]}>
      <SkeletonBone width="80%" height={height} style={styles.bone} />
      <SkeletonBone width="15%" height={height} style={styles.bone} />
    </View>
  );
  return (
    <View testID="consult-skeleton" accessible role="progressbar" accessibilityLabel="Loading" style={styles.page}>
      <SkeletonBone width="100%" height={50} />
      {carousel(100, styles.wideGap)}
      <View style={[styles.banner, styles.wideGap]}>
        <SkeletonBone width="100%" height={130} style={styles.bone} />
      </View>
      {carousel(100, styles.gap)}
      {carousel(180, styles.gap)}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[2],
      overflow: 'hidden',
      backgroundColor: COLOR.BACKGROUND[200],
    },
    // The screen's edge cuts the second card.
    carousel: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      width: '110%',
      paddingHorizontal: SIZE[1],
      paddingTop: SIZE[2],
    },
    banner: { paddingHorizontal: SIZE[1] },
    gap: { marginBottom: SIZE[2] },
    wideGap: { marginBottom: SIZE[3.5] },
    bone: { borderRadius: BORDER_RADIUS[2] },
  });
