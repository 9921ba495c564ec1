/*
 * Builds the styles of a toast from the theme and its type. Only 'good' gets the success colour;
 * another type, 'info' included, gets the error colour.
 */
import { StyleSheet } from 'react-native';

import { type ITheme, textVariant } from '../../../theme';
import { convertHexToRGBA } from '../../../utils';

export const generateStyles = (theme: ITheme, { type }: { type: string }) => {
  const { COLOR, BORDER_RADIUS, SIZE } = theme.DLS;
  const { fontFamily, fontSize } = textVariant(theme, 'tag-regular');
  // Two limits hold the width: the box ends at 80% of the window, which is 320 of 400, and the
  // text has a limit of its own. `flexShrink` lets the text wrap beside the icon where the box is
  // the tighter one.
  return StyleSheet.create({
    toast: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      alignSelf: 'center',
      maxWidth: theme.DIMENSION.window.width * 0.8,
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1.25],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: type === 'good' ? COLOR.SUCCESS[500] : COLOR.ERROR[500],
      boxShadow: `0 2px 3.84px ${convertHexToRGBA(COLOR.PRIMARY[500], 0.25)}`,
    },
    icon: { marginRight: SIZE[1.25] },
    text: {
      flexShrink: 1,
      maxWidth: SIZE[28],
      fontFamily,
      fontSize,
      lineHeight: 17,
      color: COLOR.NEUTRALS.WHITE,
    },
  });
};
