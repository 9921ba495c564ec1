/*
 * Draws a five-pointed star as a vector image, with size and colour from the theme unless given.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { useTheme } from '../../../theme';

export interface IStarProps {
  width?: number;
  height?: number;
  color?: string;
  /** Colour of the square behind the star. */
  backGroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Drawn on the grid of 24 by 24 that the view box sets. The points keep about 3 units from the
 * edge, which leaves room for the outline's outer half.
 */
const FIVE_POINTS = 'M12 3L14.7 8.9L21.1 9.6L16.3 13.9L17.6 20.2L12 17L6.4 20.2L7.7 13.9L2.9 9.6L9.3 8.9Z';

export function Star({ width, height, color, backGroundColor, style }: IStarProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  // An empty colour counts as missing, and so does a width or height of 0 below.
  const fill = color || COLOR.RATING_STAR.LIGHT;
  return (
    <Svg
      width={width || SIZE[2]}
      height={height || SIZE[2]}
      viewBox="0 0 24 24"
      style={[{ backgroundColor: backGroundColor }, style]}
    >
      {/* The line in the star's own colour rounds its points. */}
      <Path d={FIVE_POINTS} fill={fill} stroke={fill} strokeWidth={2} strokeLinejoin="round" />
    </Svg>
  );
}
