import { Svg } from 'react-native-svg';

import { useTheme } from '../../../theme';
import { BOX, EMPTY_FILL, StarShape } from './StarShape';

export interface IRatingStarProps {
  size?: number;
  /** How much of it is filled, from the left: 0 to 1. */
  fraction?: number;
  fill?: string;
  emptyFill?: string;
  /** Without it the star has no outline; an empty one is the theme's. */
  stroke?: string;
  /** Of a star 100 wide. */
  strokeWidth?: number;
}

export function RatingStar({
  size = 16,
  fraction = 1,
  fill,
  emptyFill = EMPTY_FILL,
  stroke,
  strokeWidth = 5,
}: IRatingStarProps) {
  const { BACKGROUND, RATING_STAR } = useTheme().DLS.COLOR;
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${BOX} ${BOX}`}>
      <StarShape
        fraction={fraction}
        fill={fill || RATING_STAR.LIGHT}
        emptyFill={emptyFill || BACKGROUND[100]}
        stroke={stroke === '' ? RATING_STAR.LIGHT : stroke}
        strokeWidth={strokeWidth}
      />
    </Svg>
  );
}
