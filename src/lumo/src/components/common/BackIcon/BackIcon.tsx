import { Path, Rect, Svg } from 'react-native-svg';

import { useTheme } from '../../../theme';

/** A back arrow on a ground of its own, so that it shows over any picture. */
export function BackIcon() {
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  return (
    <Svg testID="backButton" accessible accessibilityLabel="Back" width={24} height={24} viewBox="0 0 24 24">
      <Rect width={24} height={24} rx={7} fill={PRIMARY[500]} />
      <Path
        d="M17.8 12H6M11.5 6.5L6 12L11.5 17.5"
        fill="none"
        stroke={NEUTRALS.WHITE}
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
