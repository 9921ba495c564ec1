/*
 * Draws three linked dots on a disc with a shadow beneath, in a square of 60 units that is then
 * sized by the theme's `mappedSizesInNumber`.
 */
import { Circle, Path, Svg } from 'react-native-svg';

import { mappedSizesInNumber } from '../../../theme';

interface IShareIconProps {
  backgroundColor?: string;
  foregroundColor?: string;
  width?: number;
  height?: number;
}

/** Faint discs on top of each other make a soft shadow, which needs no filter. */
const SHADOW_RADII = [20, 21.5, 23, 24.5];

export function ShareIcon({
  backgroundColor = '#FFF',
  foregroundColor = '#4A90DA',
  width = 60,
  height = 60,
}: IShareIconProps) {
  // Every shadow disc has its top at y = 1, since its centre lies at radius + 1. The larger ones
  // therefore reach only further down and sideways: radius 20 ends at 41, radius 24.5 at 50.
  return (
    <Svg
      width={mappedSizesInNumber(width)}
      height={mappedSizesInNumber(height)}
      viewBox="0 0 60 60"
      testID="shareProductIcon"
    >
      {SHADOW_RADII.map((radius) => (
        <Circle key={radius} cx={30} cy={radius + 1} r={radius} fill="#000" opacity={0.025} />
      ))}
      <Circle cx={30} cy={20} r={20} fill={backgroundColor} />
      <Path d="M34 14L24 20L34 26" fill="none" stroke={foregroundColor} strokeWidth={1.6} />
      <Circle cx={34} cy={14} r={3} fill={foregroundColor} />
      <Circle cx={24} cy={20} r={3} fill={foregroundColor} />
      <Circle cx={34} cy={26} r={3} fill={foregroundColor} />
    </Svg>
  );
}
