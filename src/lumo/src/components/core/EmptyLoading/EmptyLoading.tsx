import { View } from 'react-native';

import { useTheme } from '../../../theme';
import SkeletonBone from '../../common/SkeletonBone';

/** Stands in for the content of a screen or sheet that is still loading. */
export function EmptyLoading() {
  const { BORDER_RADIUS, SIZE } = useTheme().DLS;
  return (
    <View accessible role="progressbar" aria-label="Loading" style={{ padding: SIZE[2], gap: SIZE[2] }}>
      <SkeletonBone width="50%" height={SIZE[3]} style={{ borderRadius: BORDER_RADIUS[0.5] }} />
      {[0, 1, 2].map((row) => (
        <SkeletonBone key={row} height={SIZE[9]} style={{ borderRadius: BORDER_RADIUS[1] }} />
      ))}
    </View>
  );
}
