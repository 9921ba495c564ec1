/*
 * Builds the sheet's styles from the theme and from what the single sheet asks for. An absent or
 * empty background colour falls back to the theme's.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

interface Params {
  /**
   * A fraction, not a number out of 100: 0.9 in a window 800 high stops the sheet at 720.
   */
  heightPercentage: number;
  backgroundColor?: string;
  /**
   * Height of the strip under the content; `BottomSheetContent` leaves the strip out when this is
   * undefined or zero.
   */
  bottomInset?: number;
}

export const generateStyles = (
  { DLS, DIMENSION }: ITheme,
  { heightPercentage, backgroundColor, bottomInset }: Params,
) => {
  const { BORDER_RADIUS, COLOR, SIZE } = DLS;
  return StyleSheet.create({
    close: {
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      width: SIZE[5],
      height: SIZE[5],
      borderRadius: BORDER_RADIUS[3],
      top: -SIZE[0.12],
    },
    closeIcon: { width: SIZE[3.5], height: SIZE[3.5] },
    container: {
      flexShrink: 1,
      maxHeight: DIMENSION.window.height * heightPercentage,
      backgroundColor: backgroundColor || COLOR.BACKGROUND[500],
      borderTopLeftRadius: BORDER_RADIUS[2],
      borderTopRightRadius: BORDER_RADIUS[2],
      overflow: 'hidden',
    },
    dash: {
      alignSelf: 'center',
      width: SIZE[4],
      height: SIZE[0.5],
      marginTop: SIZE[1],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.PRIMARY[500],
      opacity: 0.2,
    },
    // The sheet's ground reaches the screen's edge, its buttons stay above the system's own.
    systemBar: { height: bottomInset },
  });
};
