import Svg, { Line } from 'react-native-svg';

import { mappedSizesInNumber, useTheme } from '@/lumo/src/theme';

/** The dashed rule between the groups of a bill, as wide as its row. */
export function Separator() {
  const { NEUTRALS } = useTheme().DLS.COLOR;
  return (
    <Svg testID="bill-separator" width="100%" height={mappedSizesInNumber(2)}>
      <Line x1={0} x2="100%" y1={1} y2={1} stroke={NEUTRALS.TEXT_FIELD_STROKE} strokeDasharray="4 4" />
    </Svg>
  );
}
