/*
 * Draws the outline icons of the toasts as SVG. Both exported icons pass their props on to one
 * shared frame, which holds the size, the view box and the white stroke, and add just their own
 * shapes.
 */
import type { ReactNode } from 'react';
import { Circle, Path, Svg, type SvgProps } from 'react-native-svg';

export interface IToastIconProps extends SvgProps {
  size?: number;
}

/**
 * The caller's props are spread last, so a `stroke` or `width` of theirs wins over the defaults. A
 * `size` of 48 draws the 24-unit box at twice its scale.
 */
function OutlineIcon({ size = 24, children, ...rest }: IToastIconProps & { children: ReactNode }) {
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke="#fff"
      strokeWidth={1.2}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...rest}
    >
      {children}
    </Svg>
  );
}

export function CheckInCircleIcon(props: IToastIconProps) {
  return (
    <OutlineIcon {...props}>
      <Circle cx={12} cy={12} r={10} />
      <Path d="M7.5 12.5 L10.5 15.5 L16.5 9" />
    </OutlineIcon>
  );
}

/**
 * The last stroke is 0.01 units long: its round caps turn it into the dot of the exclamation mark.
 */
export function AlertOctagonIcon(props: IToastIconProps) {
  return (
    <OutlineIcon {...props}>
      <Path d="M7.86 2 H16.14 L22 7.86 V16.14 L16.14 22 H7.86 L2 16.14 V7.86 Z" />
      <Path d="M12 8 V12.5 M12 16 V16.01" />
    </OutlineIcon>
  );
}
