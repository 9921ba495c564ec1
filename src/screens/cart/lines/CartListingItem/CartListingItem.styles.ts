/*
 * Builds the styles of a line in the cart's older layout from the theme's scales of sizes,
 * strokes, radii and colours.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/**
 * `texts` takes the width left between the picture and the stepper, so a long name wraps there and
 * pushes neither of them aside.
 */
export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    item: {
      gap: SIZE[1],
      paddingVertical: SIZE[1.5],
      borderBottomWidth: STROKE[2],
      borderBottomColor: COLOR.DIVIDERS.LIGHT,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5] },
    image: { width: SIZE[8], height: SIZE[8], borderRadius: BORDER_RADIUS[1] },
    texts: { flex: 1, gap: SIZE[0.5] },
    // As wide as the stepper, so that the name stays where it is beside the spinner.
    stepper: { minWidth: SIZE[11], alignItems: 'center' },
    prescription: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    note: { flexShrink: 1, fontStyle: 'italic', color: COLOR.TEXT.SECONDARY_TEXT },
    info: { width: SIZE[2.25], height: SIZE[2.25] },
  });
