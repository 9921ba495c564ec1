import { Path, Svg } from 'react-native-svg';

/** Half an ellipse, 16 wide and 6.4 deep, between two straight pieces of 4. */
const NOTCH = 'h4c0 3.535 3.582 6.4 8 6.4s8 -2.865 8 -6.4h4';
const EDGE = `M0 0${NOTCH.repeat(45)}V16H0Z`;

/** The scalloped upper edge of a block. */
export function Wave({ fillColor = '#F5F5F5', width = 1080, height = 16 }) {
  return (
    <Svg width={width} height={height} viewBox="0 0 1080 16" preserveAspectRatio="none">
      <Path d={EDGE} fill={fillColor} />
    </Svg>
  );
}
