import { clamp } from 'es-toolkit';
import { Circle, Svg } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';

export const RESULT_COLOUR = '#379F8E';

export interface IPercentageBarProps {
  /** "72%" and 72.9 count as 72. */
  percentage?: number | string;
  progressFillColor?: string;
  /** Width and height of the drawing. The ring is half as wide. */
  size: number;
}

/** A ring filled from its rightmost point on, clockwise. */
export function PercentageBar({ percentage = 0, progressFillColor = RESULT_COLOUR, size }: IPercentageBarProps) {
  const { DIVIDERS } = useTheme().DLS.COLOR;
  if (!percentage) return null;
  const value = clamp(parseInt(String(percentage), 10) || 0, 0, 100);
  const length = Math.ceil((Math.PI * size) / 2);
  const circle = { cx: size / 2, cy: size / 2, r: size / 4, strokeWidth: 4 };
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} fill="none">
      <Circle {...circle} stroke={DIVIDERS.LIGHT} />
      <Circle
        {...circle}
        stroke={progressFillColor}
        strokeDasharray={[length]}
        strokeDashoffset={length * (1 - value / 100)}
      />
    </Svg>
  );
}
