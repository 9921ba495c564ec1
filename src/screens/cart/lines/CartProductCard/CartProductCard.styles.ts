/*
 * Builds the styles of a cart line's card from the theme: the product on the left, and the stepper
 * with the price under it on the right.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/**
 * `prices` is wider than its column, `SIZE[12]` against `SIZE[8.75]`. The column's `alignItems:
 * 'flex-end'` keeps the right edges together, so the surplus goes to the left. `step` stretches
 * over the stepper's full height, which makes the whole side pressable, and `overflow: 'hidden'`
 * cuts the picture to the frame's round corners.
 */
export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: SIZE[1.5] },
    product: { flex: 1, maxWidth: '70%', flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5] },
    frame: {
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
      overflow: 'hidden',
    },
    image: { width: SIZE[6], height: SIZE[6] },
    title: { flex: 1 },
    amounts: { width: SIZE[8.75], alignItems: 'flex-end', gap: SIZE[0.5] },
    stepper: {
      alignSelf: 'stretch',
      height: SIZE[3.75],
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      borderWidth: STROKE[2],
      borderColor: COLOR.NEUTRALS.TEXT_FIELD_STROKE,
      borderRadius: BORDER_RADIUS[1],
    },
    step: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: SIZE[0.5] },
    // Two long prices reach into the room beside the name.
    prices: {
      width: SIZE[12],
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      columnGap: SIZE[0.5],
    },
    struck: { color: COLOR.TEXT.DISABLED_TEXT, textDecorationLine: 'line-through' },
  });
