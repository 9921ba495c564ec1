/*
 * Fills the page with placeholder bones: five bars, a row of three cards and three more bars. The
 * heights are fixed here, so it needs no page data.
 */
import { View } from 'react-native';

import { appShellSkeletonStyles } from '@/lumo/src/components/common/HabitInternalAppShell';
import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

/** A top-up page that is on its way. */
export function WalletInternalAppShell() {
  const styles = useThemedStyleSheet(appShellSkeletonStyles);
  // Index keys are enough because the heights are constant and keep their order. The two calls
  // return separate arrays, so their equal keys do not clash.
  const bars = (heights: readonly number[]) =>
    heights.map((height, index) => (
      <View key={index} style={styles.skeletonBoneContainers}>
        <SkeletonBone width="100%" height={height} style={styles.skeletonBoneBorders} />
      </View>
    ));
  return (
    <View testID="wallet-skeleton" style={styles.skeletonContainer}>
      {bars([50, 120, 5, 50, 50])}
      <View style={styles.skeletonList}>
        {[1, 2, 3].map((card) => (
          <SkeletonBone key={card} width="40%" height={120} style={styles.skeletonListItems} />
        ))}
      </View>
      {bars([50, 50, 50])}
    </View>
  );
}
