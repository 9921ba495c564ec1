import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

interface Params {
  isChecked: boolean;
  checkedColor?: string;
  unCheckedColor?: string;
}

export const generateStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme,
  { isChecked, checkedColor = COLOR.PRIMARY[500], unCheckedColor = COLOR.NEUTRALS.WHITE }: Params,
) =>
  StyleSheet.create({
    outerCircle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: SIZE[2],
      height: SIZE[2],
      borderWidth: STROKE[3],
      borderColor: COLOR.PRIMARY[500],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
      opacity: isChecked ? 1 : 0.3,
    },
    innerCircle: {
      width: SIZE[1],
      height: SIZE[1],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: isChecked ? checkedColor : unCheckedColor,
    },
  });
