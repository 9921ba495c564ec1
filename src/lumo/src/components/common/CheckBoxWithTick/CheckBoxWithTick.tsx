import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTheme } from '../../../theme';
import { TickIcon } from './TickIcon';

export interface ICheckBoxWithTickProps {
  isChecked?: boolean;
  checkedBackgroundColor?: string;
  uncheckedBorderColor?: string;
  /** The side of the square. */
  size?: number;
  tickSize?: number;
  style?: StyleProp<ViewStyle>;
}

/** A square that fills and shows a tick. The row around it takes the press. */
export function CheckBoxWithTick({
  isChecked = false,
  checkedBackgroundColor,
  uncheckedBorderColor,
  size,
  tickSize,
  style,
}: ICheckBoxWithTickProps) {
  const { COLOR, SIZE, STROKE } = useTheme().DLS;
  const side = size ?? SIZE[2];
  const box: ViewStyle = {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE[0.5],
    borderWidth: isChecked ? STROKE[0] : 1.5,
    borderColor: uncheckedBorderColor ?? COLOR.TEXT.SECONDARY_TEXT,
    backgroundColor: isChecked ? (checkedBackgroundColor ?? COLOR.PRIMARY[500]) : 'transparent',
  };
  return (
    <View testID="checkbox-with-tick" style={[box, style]}>
      {isChecked && <TickIcon size={tickSize ?? SIZE[2]} testID="tick-icon" />}
    </View>
  );
}
