/*
 * Draws grey placeholders in the layout of a feed: two bars for the greeting, then two grids of
 * tiles, each under a bar of its own. It takes no props and loads nothing, so it looks the same on
 * each render apart from the theme.
 */
import { range } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import SkeletonBone from '../SkeletonBone';

/**
 * Both grids use the same nine. At 32% three fit in a row, which makes three rows; at 49% two fit,
 * which makes five rows with a single tile in the last. The page hides what runs over its end.
 */
const TILES = range(9);

/** A feed that is on its way: a greeting, categories and products. */
export function FeedAppShell() {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View testID="feed-skeleton" style={styles.page}>
      <View style={styles.greeting}>
        <SkeletonBone width="100%" height={26} />
        <SkeletonBone width="100%" height={34} />
      </View>
      <SkeletonBone width="100%" height={26} />
      <View style={styles.grid}>
        {TILES.map((tile) => (
          <SkeletonBone key={tile} width="32%" height={130} style={styles.tile} />
        ))}
      </View>
      <SkeletonBone width="100%" height={30} />
      <View style={styles.grid}>
        {TILES.map((tile) => (
          <SkeletonBone key={tile} width="49%" height={130} style={styles.tile} />
        ))}
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, gap: SIZE[2], padding: SIZE[2], backgroundColor: COLOR.BACKGROUND[200], overflow: 'hidden' },
    greeting: { height: SIZE[13.5], justifyContent: 'center', gap: SIZE[0.5] },
    grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SIZE[1] },
    tile: { borderRadius: BORDER_RADIUS[2] },
  });
