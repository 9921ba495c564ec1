import { Path, Rect, Svg, type SvgProps } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';

interface INextButtonProps extends SvgProps {
  backgroundColor?: string;
  arrowColor?: string;
}

/** An arrow to the right, in a square. */
export function NextButton({ backgroundColor, arrowColor, ...drawing }: INextButtonProps) {
  const { BACKGROUND, PRIMARY } = useTheme().DLS.COLOR;
  return (
    <Svg width={40} height={40} viewBox="0 0 40 40" {...drawing}>
      <Rect width={40} height={40} rx={6} fill={backgroundColor ?? PRIMARY[500]} />
      <Path d="M11 19h14.2l-5.6-5.6L21 12l8 8-8 8-1.4-1.4 5.6-5.6H11z" fill={arrowColor ?? BACKGROUND[200]} />
    </Svg>
  );
}
