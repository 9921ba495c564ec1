/*
 * Two small SVG drawings for the address components: a pin in fixed colours and a pen whose line
 * colour follows the theme.
 */
import { Circle, Path, Svg, type SvgProps } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';

/** A pin on a folded map. */
export function LocationIcon(props: SvgProps) {
  // The props are spread last, so a caller's width or height wins over 20, and the view box scales
  // the drawing to it.
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20" {...props}>
      <Path d="M1 10.5L7 8.5V17L1 19Z" fill="#5BB47F" />
      <Path d="M7 8.5L13 10.5V19L7 17Z" fill="#F6CB4F" />
      <Path d="M13 10.5L19 8.5V17L13 19Z" fill="#4A90DA" />
      <Path d="M10 14C7 10.6 5.5 8 5.5 5.6A4.5 4.5 0 0 1 14.5 5.6C14.5 8 13 10.6 10 14Z" fill="#E5484D" />
      <Circle cx={10} cy={5.6} r={1.7} fill="#FFFFFF" />
    </Svg>
  );
}

export function PenImage() {
  const { BLACK } = useTheme().DLS.COLOR.NEUTRALS;
  // Both paths inherit stroke and `fill="none"` from the root, so only their outlines are drawn.
  return (
    <Svg
      width={22}
      height={22}
      viewBox="0 0 22 22"
      fill="none"
      stroke={BLACK}
      strokeWidth={1.2}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path d="M10 4H5A2 2 0 0 0 3 6V17A2 2 0 0 0 5 19H16A2 2 0 0 0 18 17V12" />
      <Path d="M16.6 2.6A2 2 0 0 1 19.4 5.4L11.4 13.4L7.8 14.2L8.6 10.6Z" />
    </Svg>
  );
}
