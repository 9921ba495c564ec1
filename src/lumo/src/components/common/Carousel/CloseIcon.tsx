/*
 * Draws a cross on a faint rounded square, scaled with the width of the window.
 */
import { Path, Rect, Svg, type SvgProps } from 'react-native-svg';

import { useTheme } from '../../../theme';

/**
 * Width and height are narrowed to numbers because they get multiplied; the other SVG props pass
 * through and can replace the `testID`.
 */
export interface ICloseIconProps extends Omit<SvgProps, 'width' | 'height'> {
  backgroundColor?: string;
  foregroundColor?: string;
  /** In a window 360 wide; it keeps its share of wider ones. */
  width?: number;
  height?: number;
}

/** Closes what takes the whole screen. */
export function CloseIcon({
  backgroundColor = '#FFF',
  foregroundColor = '#fff',
  width = 30,
  height = 30,
  ...rest
}: ICloseIconProps) {
  // A window of 360 gives 1, one of 720 gives 2, so the default 30 becomes 60.
  const scale = useTheme().DIMENSION.window.width / 360;
  return (
    <Svg width={width * scale} height={height * scale} viewBox="0 0 30 30" testID="closeIcon" {...rest}>
      <Rect width={30} height={30} rx={12} fill={backgroundColor} opacity={0.2} />
      <Path
        d="M10.5 10.5L19.5 19.5M19.5 10.5L10.5 19.5"
        stroke={foregroundColor}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
