import { range } from 'es-toolkit';
import { View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useTheme } from '@/lumo/src/theme';

export function CancelOrderBSAppShell() {
  const { BORDER_RADIUS, SIZE } = useTheme().DLS;
  const bone = { borderRadius: BORDER_RADIUS[1] };
  return (
    <View accessible role="progressbar" accessibilityLabel="Loading" style={{ gap: SIZE[1.5], padding: SIZE[2] }}>
      <SkeletonBone width="50%" height={SIZE[3]} style={bone} />
      {range(5).map((line) => (
        <SkeletonBone key={line} width="100%" height={SIZE[1.5]} style={bone} />
      ))}
      <SkeletonBone width="100%" height={SIZE[6]} style={bone} />
    </View>
  );
}
