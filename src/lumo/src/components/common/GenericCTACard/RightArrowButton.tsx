/*
 * Draws a white arrow on a round disc, a square of 24 whose corner radius of 12 makes it a circle.
 */
import { Path, Rect, Svg, type SvgProps } from 'react-native-svg';

import { useTheme } from '../../../theme';

/** An arrow on a disc. */
export function RightArrowButton({ width, height, fill, ...rest }: SvgProps) {
  // A size of 0 or an empty fill also falls back to the theme.
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <Svg width={width || SIZE[3]} height={height || SIZE[3]} viewBox="0 0 24 24" fill="none" {...rest}>
      <Rect width={24} height={24} rx={12} fill={fill || COLOR.PRIMARY[500]} />
      <Path
        d="M8.055 12.343H15.255M11.655 8.743L15.255 12.343L11.655 15.943"
        stroke={COLOR.NEUTRALS.WHITE}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
