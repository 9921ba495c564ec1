/*
 * Builds the styles of the error card from the theme and the window's width. The card takes 80% of
 * the window, 312 of 390 for example. The picture is placed absolutely, so it moves none of the
 * other parts, and its negative top lifts it over the card's upper edge.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    card: {
      width: DIMENSION.window.width * 0.8,
      padding: SIZE[2],
      paddingBottom: SIZE[0.5],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    image: { position: 'absolute', top: '-25%', left: '45%', width: SIZE[5], height: SIZE[5] },
    close: { alignSelf: 'flex-end', width: SIZE[2], height: SIZE[2], marginEnd: -SIZE[1], marginBottom: SIZE[1] },
    message: { marginBottom: SIZE[2], textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
    button: { minHeight: SIZE[5.5], alignItems: 'center', justifyContent: 'center' },
    label: { textAlign: 'center', color: COLOR.ERROR[500] },
  });
