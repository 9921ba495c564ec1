import { Path, Svg } from 'react-native-svg';

import { useTheme } from '../../../theme';

export function TickIcon({ size = 15, testID = '' }: { size?: number; testID?: string }) {
  const { BACKGROUND } = useTheme().DLS.COLOR;
  return (
    <Svg width={size} height={size} viewBox="0 0 10 8" fill="none" testID={testID}>
      <Path
        d="M1 4.6L3.44898 7L6.08163 4L8.71429 1"
        stroke={BACKGROUND[200]}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
