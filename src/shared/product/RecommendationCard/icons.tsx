/*
 * Two line icons drawn as vector paths, with their stroke colours taken from the theme.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';

const LINE = { fill: 'none', strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * The props are spread after the defaults, so a caller can replace the size or the view box.
 */
export function CheckIcon(props: SvgProps) {
  return (
    <Svg width={13} height={10} viewBox="0 0 13 10" {...props}>
      <Path d="M1 5L4.5 8.5L12 1" stroke={useTheme().DLS.COLOR.PRIMARY[500]} {...LINE} />
    </Svg>
  );
}

export function PlusIcon() {
  return (
    <Svg width={14} height={14} viewBox="0 0 14 14">
      <Path d="M7 1V13M1 7H13" stroke={useTheme().DLS.COLOR.NEUTRALS.WHITE} {...LINE} />
    </Svg>
  );
}
