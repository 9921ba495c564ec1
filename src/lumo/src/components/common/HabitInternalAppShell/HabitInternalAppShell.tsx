import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import SkeletonBone from '../SkeletonBone';
import { appShellSkeletonStyles } from './HabitInternalAppShell.styles';

const HEIGHTS = [140, 5, 40, 40, 140, 140, 140, 40];

/** A page of habits that is on its way. */
export function HabitInternalAppShell() {
  const styles = useThemedStyleSheet(appShellSkeletonStyles);
  return (
    <View testID="habit-skeleton" style={styles.skeletonContainer}>
      {HEIGHTS.map((height, i) => (
        <View key={i} style={styles.skeletonBoneContainers}>
          <SkeletonBone width="100%" height={height} style={styles.skeletonBoneBorders} />
        </View>
      ))}
    </View>
  );
}
