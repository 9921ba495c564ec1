import { Circle, Path, Svg } from 'react-native-svg';

import { useTheme } from '../../../theme';

/** Drawn by the app itself: it is needed when nothing can be fetched. */
export function WarningSign() {
  const { SIZE, COLOR } = useTheme().DLS;
  const { WARNING, NEUTRALS } = COLOR;
  return (
    <Svg width={SIZE[24]} height={SIZE[24]} viewBox="0 0 112 112" fill="none" style={{ marginBottom: SIZE[3.5] }}>
      <Circle cx={56} cy={56} r={54} fill={WARNING[100]} />
      <Path d="M56 28L85 78H27Z" fill={WARNING[400]} stroke={WARNING[400]} strokeWidth={10} strokeLinejoin="round" />
      <Path d="M56 44V60M56 71V71.1" stroke={NEUTRALS.WHITE} strokeWidth={7} strokeLinecap="round" />
    </Svg>
  );
}
