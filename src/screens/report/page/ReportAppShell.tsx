import { View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { stylesGenerator } from './styles';

export function ReportAppShell() {
  const styles = useThemedStyleSheet(stylesGenerator);
  return (
    <View style={styles.shell} testID="report-skeleton">
      <View style={styles.bones}>
        <SkeletonBone width="100%" height={50} />
        <SkeletonBone width="100%" height={100} style={styles.roundedBone} />
        <SkeletonBone width="100%" height={130} style={styles.roundedBone} />
        <SkeletonBone width="100%" height={130} style={styles.roundedBone} />
      </View>
      <View style={styles.shellNudge} />
      <View style={styles.shellControl} />
    </View>
  );
}
