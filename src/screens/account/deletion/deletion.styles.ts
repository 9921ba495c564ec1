/*
 * Holds the styles that the deletion sheet, its steps and their buttons share, built from the
 * theme's sizes and colours.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/**
 * React Native doesn't shrink a view by default. The sheet and the step both allow it, so with
 * long content the scrolled part gives way and the buttons stay in view.
 */
export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    sheet: { alignSelf: 'stretch', flexShrink: 1, margin: SIZE[2] },
    spinner: { marginVertical: SIZE[6] },
    step: { flexShrink: 1, gap: SIZE[2] },
    texts: { gap: SIZE[1] },
    secondary: { color: COLOR.TEXT.SECONDARY_TEXT },
    holdings: {
      gap: SIZE[1.5],
      marginTop: SIZE[1],
      paddingTop: SIZE[2],
      borderTopWidth: STROKE[2],
      borderTopColor: COLOR.DIVIDERS.LIGHT,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5], minHeight: SIZE[5] },
    rowText: { flex: 1 },
    iconFrame: {
      padding: SIZE[0.75],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
    },
    icon: { width: SIZE[3.5], height: SIZE[3.5] },
    buttons: { gap: SIZE[0.5] },
    button: { minHeight: SIZE[6], paddingVertical: SIZE[1] },
  });
