/*
 * The look of the product preview, from the summary with its picture down to the concern tag,
 * built from the theme.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/**
 * The divider stretches because its row centres its children and it has no height of its own;
 * without that it would collapse to nothing. Lines wrap, so the prices and the discount tag can
 * move to a further row when space is short.
 */
export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    preview: { gap: SIZE[2] },
    summary: { flexDirection: 'row', gap: SIZE[2] },
    picture: { width: SIZE[13], height: SIZE[13], borderRadius: BORDER_RADIUS[2] },
    facts: { flex: 1, justifyContent: 'center', gap: SIZE[0.5] },
    name: { maxWidth: '75%' },
    line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SIZE[0.5] },
    brandText: { color: COLOR.TEXT.BRAND_TEXT },
    formerPrice: { color: COLOR.TEXT.SECONDARY_TEXT, textDecorationLine: 'line-through' },
    discount: {
      paddingVertical: SIZE[0.25],
      paddingHorizontal: SIZE[1],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.TAG.HIGHLIGHTED_TAG_BACKGROUND,
    },
    figures: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    figure: { textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
    divider: { alignSelf: 'stretch', width: STROKE[1], backgroundColor: COLOR.DIVIDERS.LIGHT },
    concern: {
      alignSelf: 'flex-start',
      padding: SIZE[1],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.CATEGORY('hair')[200],
    },
  });
