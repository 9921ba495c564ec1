import { Path, Svg } from 'react-native-svg';

import { type SizeStep, type StrokeStep, useTheme } from '@/lumo/src/theme';

export interface IChevronSVGProps {
  width?: SizeStep;
  height?: SizeStep;
  strokeColor?: string;
  strokeWidth?: StrokeStep;
}

/** Points up, as over content that is open. What is closed turns it round. */
export function ChevronSVG({ width = 3, height = 3, strokeColor = '#212121', strokeWidth = 2 }: IChevronSVGProps) {
  const { SIZE, STROKE } = useTheme().DLS;
  return (
    <Svg width={SIZE[width]} height={SIZE[height]} viewBox="0 0 24 24" fill="none">
      <Path
        d="M18 15.5L12 9.5L6 15.5"
        stroke={strokeColor}
        strokeWidth={STROKE[strokeWidth]}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
