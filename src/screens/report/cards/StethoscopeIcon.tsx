import { Circle, G, Path, Svg } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';

export function StethoscopeIcon({ state: { category } }: { state: { category?: string } }) {
  const color = useTheme().DLS.COLOR.CATEGORY(category)[500];
  return (
    <Svg width={40} height={40} viewBox="0 0 40 40" fill="none">
      <G stroke={color} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M10 5H6v10a8 8 0 0 0 16 0V5h-4M14 23v4a8.5 8.5 0 0 0 17 0v-4" />
        <Circle cx={31} cy={19} r={4} />
      </G>
    </Svg>
  );
}
