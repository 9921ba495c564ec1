/*
 * Draws what the carousel shows while it is loading: a large bone for the card above a narrow one
 * for the bullets, in a block of fixed height.
 */
import { StyleSheet, View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/** A card and its bullets, while the cards are on their way. */
export function CoachCardCarouselAppshell() {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.block} testID="coach-cards-skeleton">
      <SkeletonBone style={styles.card} />
      <SkeletonBone style={styles.bullets} />
    </View>
  );
}

/**
 * `flex: 1` gives the card what the block's height leaves after the padding and the bullets.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({
    block: { alignItems: 'center', width: '100%', height: SIZE[32], padding: SIZE[2], marginBottom: SIZE[1] },
    card: { flex: 1, width: '100%', borderRadius: BORDER_RADIUS[2] },
    bullets: { width: '20%', height: SIZE[1], marginVertical: SIZE[2] },
  });
