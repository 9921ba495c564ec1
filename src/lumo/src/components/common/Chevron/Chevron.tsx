import { Path, Svg } from 'react-native-svg';

import { useTheme } from '../../../theme';

export interface IChevronProps {
  width?: number | string;
  height?: number | string;
  color?: string;
  strokeWidth?: number;
}

/** Points up. What opens below it turns it round while closed. */
export function Chevron({ width = 12, height = 7, color, strokeWidth = 2 }: IChevronProps) {
  const { COLOR } = useTheme().DLS;
  return (
    <Svg width={width} height={height} viewBox="0 0 12 7" fill="none">
      <Path
        d="M11 6L6 1L1 6"
        stroke={color || COLOR.NEUTRALS.WHITE}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
