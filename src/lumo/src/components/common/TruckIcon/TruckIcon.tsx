import { Circle, Path, Svg, type SvgProps } from 'react-native-svg';

import { mappedSizesInNumber } from '../../../theme';

/** Stands before a delivery message. Without a `stroke` it has the same colour in every brand. */
export function TruckIcon({ width = 24, height = 24, ...drawing }: SvgProps & { width?: number; height?: number }) {
  return (
    <Svg
      width={mappedSizesInNumber(width)}
      height={mappedSizesInNumber(height)}
      viewBox="0 0 24 24"
      fill="none"
      stroke="#22548A"
      strokeWidth={1.2}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...drawing}
    >
      <Path d="M5 17H2.5V5.5H14.5V17H9M14.5 9H18.5L21.5 13V17H20M16 17H14.5" />
      <Circle cx={7} cy={17} r={2} />
      <Circle cx={18} cy={17} r={2} />
    </Svg>
  );
}
