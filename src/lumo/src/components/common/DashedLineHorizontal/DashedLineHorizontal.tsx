/*
 * Draws a horizontal dashed line as an SVG, in the caller's colour or one of the theme.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Line, Svg } from 'react-native-svg';

import { useTheme } from '../../../theme';

export interface IDashedLineHorizontalProps {
  width?: number | `${number}%`;
  /**
   * The line lies at half of this: 3 puts it at 1.5, where a stroke of 2 reaches from 0.5 to 2.5.
   */
  height?: number;
  /** Without one, the colour tells whether the line `isVisited`. */
  stroke?: string;
  isVisited?: boolean;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
}

export function DashedLineHorizontal({
  width = 45,
  height = 3,
  stroke = '',
  isVisited = false,
  strokeWidth = 2,
  style,
}: IDashedLineHorizontalProps) {
  const { DIVIDERS, SUCCESS } = useTheme().DLS.COLOR;
  return (
    <Svg width={width} height={height} style={StyleSheet.flatten([styles.line, style])}>
      <Line
        x1={0}
        x2="100%"
        y1={height / 2}
        y2={height / 2}
        stroke={stroke || (isVisited ? SUCCESS[500] : DIVIDERS.LIGHT)}
        strokeWidth={strokeWidth}
        strokeDasharray="5, 5"
      />
    </Svg>
  );
}

/**
 * The caller's `style` comes after this one and can align the line differently.
 */
const styles = StyleSheet.create({ line: { alignSelf: 'center' } });
