import { Path, Rect, Svg, type SvgProps } from 'react-native-svg';

export const NextIcon = (props: SvgProps) => (
  <Svg width={30} height={30} viewBox="0 0 30 30" fill="none" {...props}>
    <Rect width={30} height={30} rx={10} fill="#200E32" opacity={0.1} />
    <Path d="M9 15H21M16 10L21 15L16 20" stroke="#FFF" strokeWidth={1.6} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);
