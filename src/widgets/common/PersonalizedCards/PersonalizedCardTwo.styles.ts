/*
 * Holds the styles of the result card: one sheet for the card and its footer, one for the rows
 * inside. The second takes no margins, so the parts of a row can each ask for it with the theme
 * alone.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

import { type IOuterMargins, outerMargins } from '../outerMargins';

/**
 * The order in outer matters: marginHorizontal follows the spread and so replaces whatever
 * outerMargins gives for it, with SIZE[1] or 0.
 */
export function generateStyles(theme: ITheme, margins: IOuterMargins) {
  const { BORDER_RADIUS, COLOR, SIZE, STROKE } = theme.DLS;
  return StyleSheet.create({
    outer: {
      marginTop: SIZE[2],
      ...outerMargins(theme, margins),
      marginHorizontal: margins.ifApplyMarginHorizontal ? SIZE[1] : 0,
    },
    // In the footer's colour, which shows behind the card's rounded corners too.
    frame: { borderRadius: BORDER_RADIUS[2], overflow: 'hidden' },
    card: {
      gap: SIZE[2],
      paddingHorizontal: SIZE[2],
      paddingBottom: SIZE[2],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[2],
    },
    footer: { flexDirection: 'row', alignItems: 'center', padding: SIZE[1] },
    footerPicture: { width: SIZE[3], height: SIZE[2], marginHorizontal: SIZE[2] },
    footerLabel: { flex: 1 },
  });
}

/**
 * The figure is absolute but has no offsets, so the centring of its box puts it in the middle of
 * the ring. The badge is pinned to the lower right corner of the doctor's picture, and its
 * minWidth lets a longer rating widen it.
 */
export const generateSectionStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', paddingVertical: SIZE[0.25] },
    divided: { borderBottomWidth: SIZE[0.12], borderBottomColor: COLOR.DIVIDERS.LIGHT },
    box: { alignItems: 'center', justifyContent: 'center', width: SIZE[13], height: SIZE[13] },
    texts: { flex: 1, gap: SIZE[0.5] },
    topText: { marginBottom: SIZE[0.5] },
    picture: { width: SIZE[10], height: SIZE[10] },
    // The drawing is larger than its box; its ring isn't.
    ring: { transform: [{ rotate: '-90deg' }] },
    figure: { position: 'absolute' },
    doctor: { borderRadius: SIZE[1], overflow: 'hidden' },
    badge: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      minWidth: SIZE[5],
      height: SIZE[2],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
  });
