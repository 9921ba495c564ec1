/*
 * Draws a small chevron that points down, whose size and fill the caller's props can replace.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

export function DownArrow(props: SvgProps) {
  return (
    <Svg width={14} height={8} fill="#0F1E3D" {...props}>
      <Path d="M1.7 .3 L7 5.6 L12.3 .3 A1 1 0 0 1 13.7 1.7 L7.7 7.7 A1 1 0 0 1 6.3 7.7 L.3 1.7 A1 1 0 0 1 1.7 .3 Z" />
    </Svg>
  );
}
