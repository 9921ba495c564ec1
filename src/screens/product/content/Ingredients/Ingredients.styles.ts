/*
 * Builds the styles of the ingredient card and of its bottom sheet from the theme. The card's
 * styles also depend on the category, whose shades colour the badge, the card, the ring and the
 * button's border. The sheet looks the same for every category.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export function getIngredientStyles({ DLS }: ITheme, { category = 'hair' }: { category?: string }) {
  const { BORDER_RADIUS, COLOR, SIZE } = DLS;
  // Shade 400 fills both badge and card, so the badge stands out by its white border alone.
  const shades = COLOR.CATEGORY(category);
  // The badge is placed against box, not card, since the card clips what leaves it. The top
  // padding of box lets the badge rise above the card's edge. The ring relies on that clipping:
  // its negative offsets push it past the top right corner, and an arc remains in view.
  return StyleSheet.create({
    box: { flexGrow: 1, justifyContent: 'flex-end', minHeight: SIZE[22], paddingTop: SIZE[3] },
    badge: {
      position: 'absolute',
      top: 0,
      right: SIZE[1.5],
      zIndex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      width: SIZE[8],
      height: SIZE[8],
      borderWidth: SIZE[0.25],
      borderColor: COLOR.NEUTRALS.WHITE,
      borderRadius: SIZE[4],
      backgroundColor: shades[400],
    },
    badgeIcon: { width: SIZE[4], height: SIZE[4] },
    card: {
      flexGrow: 1,
      justifyContent: 'space-between',
      gap: SIZE[2],
      minHeight: SIZE[11],
      padding: SIZE[2],
      overflow: 'hidden',
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: shades[400],
    },
    ring: {
      position: 'absolute',
      top: -SIZE[11],
      right: -SIZE[11],
      width: SIZE[20],
      height: SIZE[20],
      borderWidth: SIZE[3],
      borderColor: shades[300],
      borderRadius: SIZE[10],
      opacity: 0.5,
    },
    // Clear of the badge.
    texts: { gap: SIZE[1], paddingRight: SIZE[8] },
    button: {
      alignSelf: 'flex-start',
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1],
      borderWidth: SIZE[0.12],
      borderColor: shades[400],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[100],
    },
  });
}

export const getBottomSheetStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: SIZE[2], padding: SIZE[3] },
    picture: { width: SIZE[16], height: SIZE[16] },
    text: { textAlign: 'center' },
  });
