/*
 * Wraps `OptimizedImage` for the card's pictures, so that callers pass a bare address and get the
 * width `THIRD` unless they name another.
 */
import type { ImageStyle, StyleProp } from 'react-native';

import OptimizedImage, { type ViewWidth } from '@/lumo/src/components/common/OptimizedImage';

interface IRenderImageProps {
  image?: string;
  viewWidth?: ViewWidth;
  styles?: StyleProp<ImageStyle>;
}

/** Takes no room without a picture. */
export const RenderImage = ({ image, viewWidth = 'THIRD', styles }: IRenderImageProps) => (
  <OptimizedImage source={{ uri: image }} viewWidth={viewWidth} style={styles} />
);
