/*
 * Draws a tick on a disc in the theme's success colour; the caller's props are spread last, so a
 * size or fill given there replaces the default.
 */
import { Circle, Path, Svg, type SvgProps } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';

export function CircleCheckIcon(props: SvgProps) {
  const { NEUTRALS, SUCCESS } = useTheme().DLS.COLOR;
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20" fill={SUCCESS[500]} {...props}>
      <Circle cx={10} cy={10} r={10} />
      <Path
        d="M5.5 10.3L8.6 13.3L14.5 7"
        fill="none"
        stroke={NEUTRALS.WHITE}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
