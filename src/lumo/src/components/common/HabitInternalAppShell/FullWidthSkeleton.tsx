import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import SkeletonBone from '../SkeletonBone';
import { appShellSkeletonStyles } from './HabitInternalAppShell.styles';

/** A column of blocks that are as wide as the page. */
export function FullWidthSkeleton({ heights, testID }: { heights: readonly number[]; testID: string }) {
  const styles = useThemedStyleSheet(appShellSkeletonStyles);
  return (
    <View testID={testID} style={styles.skeletonContainer}>
      {heights.map((height, place) => (
        <View key={place} style={styles.skeletonBoneContainers}>
          <SkeletonBone width="100%" height={height} style={styles.skeletonBoneBorders} />
        </View>
      ))}
    </View>
  );
}
