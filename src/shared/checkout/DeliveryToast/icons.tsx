import { Circle, Path, Svg } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';

export function TruckIcon() {
  const { BLACK } = useTheme().DLS.COLOR.NEUTRALS;
  return (
    <Svg width={28} height={18} viewBox="0 0 28 18" fill="none" stroke={BLACK} strokeWidth={1.3} strokeLinejoin="round">
      <Path d="M8 14H6V2H19V14H12.5M19 5.5H23L26.5 9.5V14H24.5M20 14H19M1 5.5H9M2.5 9H8" strokeLinecap="round" />
      <Circle cx={10.2} cy={14.2} r={2.2} />
      <Circle cx={22.2} cy={14.2} r={2.2} />
    </Svg>
  );
}

export function ExclaimationIcon() {
  const { BLACK } = useTheme().DLS.COLOR.NEUTRALS;
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" stroke={BLACK} strokeWidth={1.3}>
      <Circle cx={12} cy={12} r={8.5} />
      <Path d="M12 7.5V13M12 15.8V16.2" strokeLinecap="round" />
    </Svg>
  );
}
