/*
 * Builds the look of the menu, its rows and its dividers from the theme. The menu is positioned
 * absolutely but gets no coordinates here: PopupMenu adds them, with the size limits, from
 * `placeMenu`.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';
import { convertHexToRGBA } from '../../../utils';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    menu: {
      position: 'absolute',
      minWidth: SIZE[14],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.BACKGROUND[500],
      boxShadow: `0 2px 8px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.3)}`,
    },
    item: { justifyContent: 'center', minHeight: SIZE[6], paddingHorizontal: SIZE[2], paddingVertical: SIZE[1] },
    divider: { height: STROKE[2], backgroundColor: COLOR.DIVIDERS.LIGHT },
  });
