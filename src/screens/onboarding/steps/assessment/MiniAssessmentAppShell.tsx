import { View } from 'react-native';

import { appShellSkeletonStyles } from '@/lumo/src/components/common/HabitInternalAppShell';
import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

const HEIGHTS = [100, 80, 80, 80, 80, 40, 60];

/** A question that is on its way. */
export function MiniAssessmentAppShell() {
  const styles = useThemedStyleSheet(appShellSkeletonStyles);
  return (
    <View testID="question-skeleton" style={styles.skeletonContainer}>
      {HEIGHTS.map((height, place) => (
        <View key={place} style={styles.skeletonBoneContainers}>
          <SkeletonBone width="100%" height={height} style={styles.skeletonBoneBorders} />
        </View>
      ))}
    </View>
  );
}
