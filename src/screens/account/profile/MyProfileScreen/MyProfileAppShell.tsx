import { range } from 'es-toolkit';
import { View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { generateStyles } from './MyProfileScreen.styles';

export function MyProfileAppShell() {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View testID="profile-shell" style={styles.page}>
      {range(8).map((row) => (
        <SkeletonBone key={row} height={60} style={styles.bone} />
      ))}
      <SkeletonBone width="50%" height={30} style={[styles.bone, styles.lastBone]} />
    </View>
  );
}
