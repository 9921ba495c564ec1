import { Path, Svg } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';

export function CalenderIcon() {
  return (
    <Svg width={16} height={18} viewBox="0 0 16 18">
      <Path
        d="M3 0H5V2H11V0H13V2H14A2 2 0 0 1 16 4V16A2 2 0 0 1 14 18H2A2 2 0 0 1 0 16V4A2 2 0 0 1 2 2H3ZM2 7V16H14V7Z"
        fillRule="evenodd"
        fill={useTheme().DLS.COLOR.TEXT.PRIMARY_TEXT}
      />
    </Svg>
  );
}
