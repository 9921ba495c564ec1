/*
 * Draws a small lorry as an SVG outline in the primary colour of the theme in force. It takes no
 * props, and size and view box are both 20, so one unit in the paths is one unit on the screen.
 */
import { Circle, Path, Svg } from 'react-native-svg';

import { useTheme } from '../../../theme';

/** A delivery lorry, seen from the side. */
export function TruckImage() {
  const { COLOR } = useTheme().DLS;
  return (
    <Svg
      width={20}
      height={20}
      viewBox="0 0 20 20"
      fill="none"
      stroke={COLOR.PRIMARY[500]}
      strokeWidth={1.2}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path d="M3.4 14.5 H1.5 V4 H12.5 V14.5 H7.4" />
      <Path d="M12.5 7.5 H15.8 L18.5 10.8 V14.5 H17.4 M13.4 14.5 H12.5" />
      <Circle cx={5.4} cy={14.5} r={2} />
      <Circle cx={15.4} cy={14.5} r={2} />
    </Svg>
  );
}
