/*
 * Styles a product's tile as a column of image box, texts and button. The sold-out band and the
 * rating are positioned over the image box, whose height is fixed. The card grows to fill its
 * cell, and the button's automatic top margin takes up the spare height, so buttons sit at the
 * bottom.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/**
 * The title keeps two lines of height even for a short name: with a line height of 20 that is 40
 * either way. The band needs its zIndex because the image is drawn after it.
 */
export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE, TYPOGRAPHY } }: ITheme) =>
  StyleSheet.create({
    card: { flexGrow: 1, gap: SIZE[1], padding: SIZE[1] },
    imageBox: {
      height: SIZE[16],
      overflow: 'hidden',
      borderRadius: BORDER_RADIUS[1],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    image: { width: '100%', height: '100%' },
    soldOutBand: {
      position: 'absolute',
      top: SIZE[6],
      left: 0,
      right: 0,
      zIndex: 1,
      alignItems: 'center',
      paddingVertical: SIZE[0.5],
      backgroundColor: COLOR.TAG.HIGHLIGHTED_TAG_BACKGROUND,
    },
    soldOut: { opacity: 0.4 },
    rating: {
      position: 'absolute',
      top: SIZE[0.5],
      left: SIZE[0.5],
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[0.25],
      paddingHorizontal: SIZE[0.5],
      paddingVertical: SIZE[0.25],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    texts: { gap: SIZE[0.5] },
    // Fixed heights keep the lines of neighbouring cards level.
    concern: { minHeight: TYPOGRAPHY.VARIANTS['tag-regular'].lineHeight, color: COLOR.TEXT.BRAND_TEXT },
    title: { height: 2 * TYPOGRAPHY.VARIANTS['body-base-bold'].lineHeight },
    button: { marginTop: 'auto' },
  });
