import { Path, Svg, type SvgProps } from 'react-native-svg';

/** The slim chevron at the end of a row that leads on. */
export const SvgComponent = (props: SvgProps) => (
  <Svg width={8} height={14} viewBox="0 0 8 14" fill="none" {...props}>
    <Path d="m1 13 6-6-6-6" stroke="#121212" strokeWidth={1.2} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);
