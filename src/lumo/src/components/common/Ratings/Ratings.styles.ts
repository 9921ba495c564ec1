/*
 * Lays out a rating badge as a row as wide as its content. An undefined or empty `backgroundColor`
 * falls back to the theme's primary colour, because `||` lets neither through.
 */
import { StyleSheet } from 'react-native';

import { type ITheme, mappedSizesInNumber } from '../../../theme';

export const generateStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme,
  { backgroundColor }: { backgroundColor?: string },
) =>
  StyleSheet.create({
    badge: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      paddingTop: SIZE[0.5],
      paddingBottom: SIZE[0.25],
      paddingHorizontal: SIZE[1],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: backgroundColor || COLOR.PRIMARY[500],
    },
    rating: { color: COLOR.BACKGROUND[100], letterSpacing: mappedSizesInNumber(0.09), marginEnd: SIZE[0.5] },
    star: { marginBottom: SIZE[0.25] },
  });
