/*
 * Draws a tick as one stroked line that a caller can resize and recolour. The path is in units of
 * the view box: by default 10 by 8 units fit into 15 by 15 at a scale of 1.5, so a `strokeWidth`
 * of 1 shows as 1.5.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

import { useTheme } from '../../../theme';

export type ITickIconProps = Pick<
  SvgProps,
  'width' | 'height' | 'viewBox' | 'stroke' | 'strokeWidth' | 'strokeLinecap' | 'strokeLinejoin'
>;

/** Light by default, for a filled box or button. */
export function TickIcon({
  width = 15,
  height = 15,
  viewBox = '0 0 10 8',
  stroke,
  strokeWidth = 1,
  strokeLinecap = 'round',
  strokeLinejoin = 'round',
}: ITickIconProps) {
  // The default stroke comes from the theme, which takes a hook, so it can't stand among the
  // parameter defaults.
  const { BACKGROUND } = useTheme().DLS.COLOR;
  return (
    <Svg width={width} height={height} viewBox={viewBox} fill="none">
      <Path
        d="M1 4.6L3.44898 7L6.08163 4L8.71429 1"
        stroke={stroke ?? BACKGROUND[200]}
        strokeWidth={strokeWidth}
        strokeLinecap={strokeLinecap}
        strokeLinejoin={strokeLinejoin}
      />
    </Svg>
  );
}
