/*
 * Draws a 5 by 8 chevron as a stroked, unfilled path and takes its white from the current theme,
 * so it needs no props.
 */
import { Path, Svg } from 'react-native-svg';

import { useTheme } from '../../../theme';

/** Points to the right, on a coloured button. */
export function Arrow() {
  const { COLOR } = useTheme().DLS;
  return (
    <Svg width={5} height={8} viewBox="0 0 5 8" fill="none">
      <Path
        d="M1 7l3-3-3-3"
        stroke={COLOR.NEUTRALS.WHITE}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
