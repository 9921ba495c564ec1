import { Path, Svg, type SvgProps } from 'react-native-svg';

/** A seal of ten points. The check mark in it runs the other way round, which leaves it open. */
const SEAL =
  'M8 0.1L9.7 1.7L12.1 1.4L12.5 3.7L14.6 4.9L13.6 7L14.6 9.1L12.5 10.3L12.1 12.6L9.7 12.3L8 13.9L6.3 12.3L3.9 12.6L3.5 10.3L1.4 9.1L2.4 7L1.4 4.9L3.5 3.7L3.9 1.4L6.3 1.7ZM4.7 7.4L7.2 9.9L11.4 5.7L10.6 4.9L7.2 8.3L5.5 6.6Z';

/** Stands beside the name of somebody who has really bought from us. */
export const Verified = ({ width = 16, height = 14 }: Pick<SvgProps, 'width' | 'height'>) => (
  <Svg width={width} height={height} viewBox="0 0 16 14" accessibilityLabel="Verified">
    <Path d={SEAL} fill="#379F8E" />
  </Svg>
);
