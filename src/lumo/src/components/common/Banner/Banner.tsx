/*
 * Renders a picture of fixed height between side paddings, or nothing at all when the media or its
 * address is missing or empty.
 */
import { View } from 'react-native';

import { useTheme } from '../../../theme';
import OptimizedImage from '../OptimizedImage';

export interface IBannerProps {
  media?: { url?: string };
}

/** A picture across the page. */
export function Banner({ media }: IBannerProps) {
  const { SIZE } = useTheme().DLS;
  if (!media?.url) return null;
  return (
    <View style={{ paddingHorizontal: SIZE[2.5] }}>
      <OptimizedImage source={{ uri: media.url }} viewWidth="FULL" style={{ width: '100%', height: SIZE[37.5] }} />
    </View>
  );
}
