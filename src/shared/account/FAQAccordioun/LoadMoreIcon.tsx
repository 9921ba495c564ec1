/*
 * Draws an open circular arrow in the theme's primary colour. The 19 by 17 drawing is scaled to
 * fit the 16 square, by 16/19, so the 1.2 stroke comes out about 1 wide.
 */
import Svg, { Path } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';

export function LoadMoreIcon() {
  const { PRIMARY } = useTheme().DLS.COLOR;
  return (
    <Svg width={16} height={16} viewBox="0 0 19 17" fill="none">
      <Path
        d="M15.6 11A7.3 7.3 0 1 1 13.9 3.3L17.6 6.8M17.6 2V6.8H12.8"
        stroke={PRIMARY[500]}
        strokeWidth={1.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
