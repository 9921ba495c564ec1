import { Path, Svg } from 'react-native-svg';

import { useTheme } from '../../../theme';

export interface IRightChevronProps {
  /** Width and height. */
  size?: number;
  color?: string;
}

/** At the end of a row that leads on. */
export function RightChevron({ size, color }: IRightChevronProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <Svg width={size ?? SIZE[3]} height={size ?? SIZE[3]} viewBox="0 0 24 24" fill="none">
      <Path
        d="M9.5 6.5L15 12L9.5 17.5"
        stroke={color || COLOR.TEXT.PRIMARY_TEXT}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
