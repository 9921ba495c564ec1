/*
 * Draws a right-pointing chevron as one stroked line, scaled from a 12 by 12 view box.
 */
import Svg, { Path } from 'react-native-svg';

export function ChevronRight({ color = 'white', size = '12' }: { color?: string; size?: string }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 12 12" fill="none">
      <Path d="M4.5 2.5L8 6L4.5 9.5" stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}
