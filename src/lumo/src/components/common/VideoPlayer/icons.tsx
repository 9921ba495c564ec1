import type { ReactNode } from 'react';
import { Circle, Path, Rect, Svg, type SvgProps } from 'react-native-svg';

import { useTheme } from '../../../theme';

export const PlayIcon = () => (
  <Svg width={52} height={52} viewBox="0 0 52 52">
    <Circle cx={26} cy={26} r={26} fill="#000" />
    <Path d="M21 18V34L34 26Z" fill="#fff" stroke="#fff" strokeWidth={2} strokeLinejoin="round" />
  </Svg>
);

export const PauseIcon = () => (
  <Svg width={52} height={52} viewBox="0 0 54 54">
    <Circle cx={27} cy={27} r={27} fill="#000" />
    <Rect x={22} y={17} width={4} height={18} fill="#fff" />
    <Rect x={30} y={17} width={4} height={18} fill="#fff" />
  </Svg>
);

export const PlayIconWithoutBackground = ({ width, height }: Pick<SvgProps, 'width' | 'height'>) => (
  <Svg width={width} height={height} viewBox="0 0 16 16">
    <Path d="M4 2.5V13.5L13 8Z" fill="#fff" stroke="#fff" strokeWidth={1.5} strokeLinejoin="round" />
  </Svg>
);

const LINE = { fill: 'none', stroke: '#fff', strokeWidth: 1.5, strokeLinecap: 'round' } as const;

const Speaker = ({ children }: { children: ReactNode }) => (
  <Svg width={32} height={32} viewBox="0 0 32 32">
    <Circle cx={16} cy={16} r={16} fill="#000" fillOpacity={0.5} />
    <Path d="M8 13H11L15 9.5V22.5L11 19H8Z" fill="#fff" stroke="#fff" strokeLinejoin="round" />
    {children}
  </Svg>
);

export const SoundOnIcon = () => (
  <Speaker>
    <Path d="M18.5 13A4.5 4.5 0 0 1 18.5 19M21 10.5A8 8 0 0 1 21 21.5" {...LINE} />
  </Speaker>
);

export const SoundOffIcon = () => (
  <Speaker>
    <Path d="M18.5 13.5L23.5 18.5M23.5 13.5L18.5 18.5" {...LINE} />
  </Speaker>
);

export function BackIcon(props: SvgProps) {
  return (
    <Svg width={25} height={25} viewBox="0 0 25 25" testID="backButton" {...props}>
      <Path
        fill={useTheme().DLS.COLOR.PRIMARY[500]}
        fillRule="evenodd"
        d="M7 0H18A7 7 0 0 1 25 7V18A7 7 0 0 1 18 25H7A7 7 0 0 1 0 18V7A7 7 0 0 1 7 0ZM11.8 6.2L5.5 12.5L11.8 18.8L13.2 17.4L9.3 13.5H19.5V11.5H9.3L13.2 7.6Z"
      />
    </Svg>
  );
}
