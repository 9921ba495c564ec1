import type { ImageStyle, StyleProp } from 'react-native';

import { useTheme } from '../../../theme';
import OptimizedImage from '../OptimizedImage';

export interface IImageContainerProps {
  image?: string;
  config?: { image?: StyleProp<ImageStyle> };
}

/** An icon beside a text. Without an address it takes no room. */
export function ImageContainer({ image, config }: IImageContainerProps) {
  const side = useTheme().DLS.SIZE[2];
  if (!image) return null;
  const style = [{ width: side, height: side }, config?.image];
  return <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={style} />;
}
