/*
 * Draws the round-cornered minus and plus buttons of the counter. Both are one shared button that
 * differs in its label, its glyph and how far it fades when pressed.
 */
import { Path, Rect, Svg } from 'react-native-svg';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { useTheme } from '@/lumo/src/theme';

interface ICounterIconProps {
  disabled?: boolean;
  backgroundColor?: string;
  strokeColor?: string;
  borderRadius?: number;
  width?: number;
  height?: number;
  onPress?: () => void;
}

/**
 * The glyph is a path in a 48 by 48 box, which the Svg scales to the given width and height.
 * Disabling stops the presses but leaves the colours as they are, so a caller that wants a dimmed
 * look must add it.
 */
function CounterIcon(props: ICounterIconProps & { label: string; glyph: string; activeOpacity: number }) {
  const { COLOR, SIZE } = useTheme().DLS;
  const { backgroundColor = COLOR.PRIMARY[100], strokeColor = COLOR.PRIMARY[500] } = props;
  const { borderRadius = SIZE[1], width = SIZE[6], height = SIZE[6] } = props;
  return (
    <CustomPressable
      accessibilityLabel={props.label}
      activeOpacity={props.activeOpacity}
      disabled={props.disabled}
      onPress={props.onPress}
      style={{ borderRadius, overflow: 'hidden' }}
    >
      <Svg width={width} height={height} viewBox="0 0 48 48">
        <Rect width={48} height={48} fill={backgroundColor} />
        <Path d={props.glyph} stroke={strokeColor} strokeWidth={3} strokeLinecap="round" />
      </Svg>
    </CustomPressable>
  );
}

/**
 * The caller's props are spread first, so label, glyph and opacity can't be overridden. The line
 * runs from 15 to 33, centred on 24.
 */
export const CounterDecrementIcon = (props: ICounterIconProps) => (
  <CounterIcon {...props} label="Fewer" glyph="M15 24H33" activeOpacity={0.5} />
);

export const CounterIncrementIcon = (props: ICounterIconProps) => (
  <CounterIcon {...props} label="More" glyph="M15 24H33M24 15V33" activeOpacity={0.8} />
);
