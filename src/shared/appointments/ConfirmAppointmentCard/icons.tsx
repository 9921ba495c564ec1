import { Circle, Path, Svg } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';

interface IIconProps {
  width?: number;
  height?: number;
  fillColor?: string;
}

/** An exclamation mark in a circle. */
export function WarningIcon({ width = 18, height = 18, fillColor = '#E86669' }: IIconProps) {
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  return (
    <Svg width={width} height={height} viewBox="0 0 18 18">
      <Circle cx={9} cy={9} r={8} fill={fillColor} />
      <Path d="M9 4.5V9.5M9 12.75V12.76" stroke={WHITE} strokeWidth={1.75} strokeLinecap="round" />
    </Svg>
  );
}

/** A pencil. */
export function EditIcon({ width = 18, height = 18, fillColor = '#22548A' }: IIconProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 18 18" fill={fillColor}>
      <Path d="M2.5 15.5L3.3 11.8L10.9 4.2L13.8 7.1L6.2 14.7ZM11.8 3.3L13 2.1A1.2 1.2 0 0 1 14.7 2.1L15.9 3.3A1.2 1.2 0 0 1 15.9 5L14.7 6.2Z" />
    </Svg>
  );
}
