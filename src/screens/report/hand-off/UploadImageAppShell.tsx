/*
 * Draws the outline of the photo upload page from skeleton bones while the real page is on its
 * way. The outer view is one accessible element, so a screen reader meets a single loading
 * progress bar instead of seven bones.
 */
import { StyleSheet, View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/** The photo upload on its way: its texts, two photos and two buttons. */
export function UploadImageAppShell() {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View accessible role="progressbar" accessibilityLabel="Loading" style={styles.page}>
      <SkeletonBone width="100%" height={30} style={styles.bone} />
      <SkeletonBone width="100%" height={80} style={styles.bone} />
      <SkeletonBone width="100%" height={40} style={[styles.bone, styles.apart]} />
      <View style={styles.photos}>
        <SkeletonBone width="45%" height={160} style={styles.bone} />
        <SkeletonBone width="45%" height={160} style={styles.bone} />
      </View>
      <SkeletonBone width="100%" height={50} style={styles.bone} />
      <SkeletonBone width="100%" height={50} style={styles.bone} />
    </View>
  );
}

/**
 * Two photos at 45% leave 10% of the row, which `space-between` puts between them. The margin of
 * `apart` comes on top of the page's `gap`.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      gap: SIZE[2.5],
      paddingHorizontal: SIZE[0.5],
      paddingVertical: SIZE[1],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    bone: { borderRadius: BORDER_RADIUS[2] },
    apart: { marginTop: SIZE[1.25] },
    photos: { flexDirection: 'row', justifyContent: 'space-between' },
  });
