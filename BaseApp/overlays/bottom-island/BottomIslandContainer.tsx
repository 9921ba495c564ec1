/*
 * Places the carousel of islands just above the tab bar. The hook supplies the list and the
 * handlers, which are passed on untouched, and an empty list draws nothing.
 */
import { Platform, StyleSheet, View } from 'react-native';

import { lazyView } from '@/core/lazy';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { useTabBarHeightStore } from '@/navigation/state';

import { useBottomIsland } from './useBottomIsland';

/**
 * Loaded on first use, which the check for an empty list puts off until there is an island to
 * draw.
 */
const BottomIslandV2Carousel = lazyView(() =>
  import('@/widgets/common/BottomIslandV2').then((island) => island.BottomIslandV2Carousel),
);

/** Offers that float above the bottom tabs. */
export function BottomIslandContainer() {
  const tabBarHeight = useTabBarHeightStore((store) => store.tabBarHeight);
  const styles = useThemedStyleSheet(generateStyles, { tabBarHeight });
  const { islands, ...actions } = useBottomIsland();
  if (islands.length === 0) return null;
  return (
    <View style={styles.layer}>
      <BottomIslandV2Carousel list={islands} {...actions} />
    </View>
  );
}

function generateStyles({ DLS: { SIZE } }: ITheme, { tabBarHeight }: { tabBarHeight: number | null }) {
  // Stands in while the height of the tab bar is null, and also when it is 0.
  const usualHeight = Platform.OS === 'android' ? SIZE[7] : SIZE[10];
  return StyleSheet.create({
    layer: { position: 'absolute', left: 0, right: 0, bottom: tabBarHeight || usualHeight, zIndex: 4 },
  });
}
