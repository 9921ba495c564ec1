import { View } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

import OptimizedImage from '../OptimizedImage';

export interface ICloseIconProps {
  /** Width and height. */
  size?: number;
  strokeColor?: string;
  /** Colour of the ring around it; without one there is no ring. */
  circleStrokeColor?: string;
  fill?: string;
  /** Address of a picture to show instead, if it can be had. */
  picture?: string;
}

export function CloseIcon({
  size,
  strokeColor = '#121212',
  circleStrokeColor = '',
  fill = 'white',
  picture,
}: ICloseIconProps) {
  const drawn = (
    <View accessible role="img" aria-label="Close" testID="closeIcon">
      <Svg width={size} height={size} viewBox="0 0 40 40">
        <Circle cx={20} cy={20} r={19} fill={fill} stroke={circleStrokeColor || 'none'} />
        <Path d="M26 14 L14 26 M26 26 L14 14" stroke={strokeColor} strokeWidth={1.2} strokeLinecap="round" />
      </Svg>
    </View>
  );
  if (!picture) return drawn;
  return (
    <OptimizedImage
      source={{ uri: picture }}
      viewWidth="SMALL"
      fallback={drawn}
      style={{ width: size, height: size }}
    />
  );
}
