import type { ImageStyle, StyleProp } from 'react-native';

import { useTheme } from '../../../theme';
import OptimizedImage from '../OptimizedImage';

export interface IImageComponentProps {
  url?: string;
  /** Width by height. */
  aspectRatio?: number;
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
}

/** A remote picture, square unless the caller wants it otherwise. */
export function ImageComponent({ url, aspectRatio = 1, width, height, style }: IImageComponentProps) {
  const { SIZE } = useTheme().DLS;
  const size = { width: width ?? (height ? undefined : SIZE[12]), height, aspectRatio };
  return <OptimizedImage source={{ uri: url }} viewWidth="FULL" style={[size, style]} />;
}
