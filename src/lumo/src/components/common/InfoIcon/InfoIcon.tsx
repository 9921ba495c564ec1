import { Circle, Path, Svg, type SvgProps } from 'react-native-svg';

import { useTheme } from '../../../theme';

export interface IInfoIconProps extends SvgProps {
  fillColor?: string;
}

/** The letter i in a circle, drawn 24 units large; another width or height gives it more or less room. */
export function InfoIcon({ fillColor = '#4A90DA', ...rest }: IInfoIconProps) {
  const { SIZE } = useTheme().DLS;
  return (
    <Svg
      width={SIZE[3]}
      height={SIZE[3]}
      fill="none"
      stroke={fillColor}
      strokeWidth={1.2}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...rest}
    >
      <Circle cx={12} cy={12} r={10} />
      <Path d="M12 11.5 V16.5 M12 8 V8.01" />
    </Svg>
  );
}
