import { Path, Svg, type SvgProps } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';

export interface IChevronProps extends SvgProps {
  color?: string;
  size?: number;
}

/** Small and pointing up. A `style` that turns it makes it point elsewhere. */
export function Chevron({ color, size = 12, ...drawing }: IChevronProps) {
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  return (
    <Svg width={size} height={size} viewBox="0 0 18 18" fill="none" {...drawing}>
      <Path
        d="M4.5 11.25L9 6.75L13.5 11.25"
        stroke={color || WHITE}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
