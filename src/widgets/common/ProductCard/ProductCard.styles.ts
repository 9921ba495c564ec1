/*
 * Turns the theme's sizes and colours into the styles that the product card, its rating row and
 * its picture share. The sold-out band and the tag are placed absolutely, so they lie over the
 * card and take no room from its content.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/**
 * The title's box is 2.1 line heights high for one line or two: a line height of 20 gives 42. The
 * button's automatic top margin takes up spare height, which keeps it at the bottom of a stretched
 * card.
 */
export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE, TYPOGRAPHY } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexGrow: 1,
      overflow: 'hidden',
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: COLOR.DIVIDERS.LIGHT,
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    soldOutBand: {
      position: 'absolute',
      top: SIZE[5],
      left: 0,
      right: 0,
      zIndex: 1,
      alignItems: 'center',
      paddingVertical: SIZE[0.5],
      backgroundColor: COLOR.TAG.HIGHLIGHTED_TAG_BACKGROUND,
    },
    soldOut: { opacity: 0.4 },

    pictureArea: { height: SIZE[15] },
    picture: { width: '100%', height: '100%' },
    tag: { position: 'absolute', top: SIZE[0.5], left: SIZE[0.5] },

    texts: { gap: SIZE[0.5], paddingHorizontal: SIZE[1], paddingTop: SIZE[1] },
    // Fixed heights keep the lines of neighbouring cards level.
    rating: { flexDirection: 'row', alignItems: 'center', height: SIZE[2], columnGap: SIZE[0.25] },
    reviews: { flexShrink: 1, color: COLOR.TEXT.SECONDARY_TEXT },
    title: { height: 2.1 * TYPOGRAPHY.VARIANTS['body-base-regular'].lineHeight },

    button: { marginTop: 'auto', padding: SIZE[1] },
  });
