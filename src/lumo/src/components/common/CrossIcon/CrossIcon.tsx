import { Path, Svg } from 'react-native-svg';

import { useTheme } from '../../../theme';

export function CrossIcon() {
  const { BLACK } = useTheme().DLS.COLOR.NEUTRALS;
  return (
    <Svg width={16} height={16} viewBox="0 0 12 12" fill="none">
      <Path d="M1 1L11 11M11 1L1 11" stroke={BLACK} strokeWidth={2} strokeLinecap="round" opacity={0.3} />
    </Svg>
  );
}
