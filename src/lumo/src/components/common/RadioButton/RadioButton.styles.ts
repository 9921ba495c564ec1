import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export interface IRadioButtonState {
  isChecked?: boolean;
  checkedColor?: string;
  unCheckedColor?: string;
  borderColor?: string;
  /** While it isn't checked. */
  opacity?: number;
  innerCircleSize?: number;
  outerCircleSize?: number;
}

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme, state: IRadioButtonState) => {
  const {
    isChecked = false,
    checkedColor = COLOR.CATEGORY('hair')[400],
    unCheckedColor = COLOR.BACKGROUND[200],
    borderColor = COLOR.PRIMARY[500],
    opacity = 0.3,
    innerCircleSize = SIZE[1],
    outerCircleSize = SIZE[2],
  } = state;
  return StyleSheet.create({
    outerCircle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: outerCircleSize,
      height: outerCircleSize,
      borderWidth: STROKE[2],
      borderColor,
      borderRadius: BORDER_RADIUS[3],
      backgroundColor: COLOR.BACKGROUND[200],
      opacity: isChecked ? 1 : opacity,
    },
    innerCircle: {
      width: innerCircleSize,
      height: innerCircleSize,
      borderRadius: BORDER_RADIUS[3],
      backgroundColor: isChecked ? checkedColor : unCheckedColor,
    },
  });
};
