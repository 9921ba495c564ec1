/*
 * Draws grey bones in the places of a cart's parts while it loads. The content takes the height
 * that is left and the footer row stays below it. Styles come from the theme through
 * `generateStyles`, which is declared last but runs only when the component renders.
 */
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import SkeletonBone from '../SkeletonBone';

/** A cart that is on its way: the top bar, the address, the products and the footer. */
export function CartAppShell() {
  const styles = useThemedStyleSheet(generateStyles);
  // One element, placed twice below: a short heading above a full-width line.
  const section = (
    <>
      <SkeletonBone width="45%" height={18} style={styles.bone} />
      <SkeletonBone width="100%" height={36} style={styles.bone} />
    </>
  );
  // `accessible` makes the whole skeleton a single element for screen readers, so they announce
  // "Loading" and don't step through the bones.
  return (
    <View testID="cart-skeleton" accessible role="progressbar" accessibilityLabel="Loading" style={styles.page}>
      <View style={styles.content}>
        <View style={styles.row}>
          <SkeletonBone width={32} height={32} style={styles.bone} />
          <SkeletonBone height={32} style={[styles.bone, styles.rest]} />
        </View>
        {section}
        <View style={styles.row}>
          <View style={styles.rest}>
            <SkeletonBone width="60%" height={14} style={styles.bone} />
            <SkeletonBone width="90%" height={14} style={styles.bone} />
          </View>
          <SkeletonBone width={72} height={32} style={styles.bone} />
        </View>
        <SkeletonBone width="100%" height={180} style={styles.bone} />
        {section}
        <SkeletonBone width="100%" height={72} style={styles.bone} />
      </View>
      <View style={styles.row}>
        <SkeletonBone width="35%" height={48} style={styles.bone} />
        <SkeletonBone height={48} style={[styles.bone, styles.rest]} />
      </View>
    </View>
  );
}

/**
 * `content` clips what doesn't fit, so a low window cuts off the lower bones rather than letting
 * them run over the footer. `rest` takes the width its neighbours leave, which is why bones with
 * that style are given no width.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, gap: SIZE[2], padding: SIZE[2], backgroundColor: COLOR.BACKGROUND[200] },
    content: { flex: 1, gap: SIZE[2], overflow: 'hidden' },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[2] },
    rest: { flex: 1, gap: SIZE[1] },
    bone: { borderRadius: BORDER_RADIUS[1] },
  });
