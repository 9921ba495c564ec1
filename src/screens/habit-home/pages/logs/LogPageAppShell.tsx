/*
 * Draws grey placeholders in the rough layout of the logs, with the styles of the habit page's
 * skeleton.
 */
import { range } from 'es-toolkit';
import { View } from 'react-native';

import { appShellSkeletonStyles } from '@/lumo/src/components/common/HabitInternalAppShell';
import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

/** The logs, while they are on their way. */
export function LogPageAppShell() {
  const styles = useThemedStyleSheet(appShellSkeletonStyles);
  // Three entries with two bars and three boxes each make 6 bars and 9 boxes. The boxes ask for
  // 40% each, 120% in all, which is more than the row's width. The counts are fixed, so the
  // numbers can serve as keys.
  return (
    <View testID="logs-skeleton" style={styles.skeletonContainer}>
      {range(3).map((entry) => (
        <View key={entry}>
          {range(2).map((line) => (
            <View key={line} style={styles.skeletonBoneContainers}>
              <SkeletonBone width="100%" height={40} style={styles.skeletonBoneBorders} />
            </View>
          ))}
          <View style={styles.skeletonList}>
            {range(3).map((photo) => (
              <SkeletonBone key={photo} width="40%" height={140} style={styles.skeletonListItems} />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}
