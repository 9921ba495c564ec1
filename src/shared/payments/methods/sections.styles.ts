/*
 * Builds the styles of the payment list, its cards, group heads, row bodies and sheets from the
 * theme, so that sizes and colours follow it. A few shared pieces are made first and spread into
 * the entries that need them.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) => {
  // Holds only the colour. Each entry that spreads it sets its own border width, on all sides or
  // just at the bottom.
  const line = { borderColor: COLOR.DIVIDERS.LIGHT };
  // Drops the upper border and margin, so two joined rows touch and the lower border of the first
  // is the one line between them. Since card sets marginTop too, a joined style has to come after
  // card in a style list to close the gap.
  const squareTop = { borderTopLeftRadius: 0, borderTopRightRadius: 0, borderTopWidth: 0, marginTop: 0 };
  // Keeps the bottom border, which divides this row from the next.
  const squareBottom = { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 };
  return StyleSheet.create({
    list: { paddingHorizontal: SIZE[2], marginTop: -SIZE[1] },
    heading: { marginTop: SIZE[1.5], color: COLOR.TEXT.BRAND_TEXT },
    card: {
      ...line,
      marginTop: SIZE[1],
      overflow: 'hidden',
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    // Solo rows that the page joins into one card.
    top: squareBottom,
    mid: { ...squareTop, ...squareBottom },
    bottom: squareTop,
    framedIcon: {
      ...line,
      padding: SIZE[0.5],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[100],
    },

    head: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5], padding: SIZE[1.5] },
    openGroupHead: { ...line, borderBottomWidth: STROKE[2], backgroundColor: COLOR.PRIMARY[100] },
    icon: { width: SIZE[4], height: SIZE[4] },
    smallIcon: { width: SIZE[3], height: SIZE[3], marginHorizontal: SIZE[0.5] },
    texts: { flex: 1 },
    titleLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SIZE[1] },
    pill: {
      overflow: 'hidden',
      paddingHorizontal: SIZE[0.75],
      paddingVertical: SIZE[0.25],
      borderRadius: BORDER_RADIUS[0.5],
    },
    closedChevron: { transform: [{ rotate: '180deg' }] },
    border: { ...line, borderBottomWidth: STROKE[2] },
    disabled: { opacity: 0.5 },
    note: { color: COLOR.TEXT.SECONDARY_TEXT },
    good: { color: COLOR.SUCCESS[500] },

    body: { gap: SIZE[1], paddingHorizontal: SIZE[1.5], paddingBottom: SIZE[1.5] },
    warning: { overflow: 'hidden', padding: SIZE[1], borderRadius: BORDER_RADIUS[0.5] },
    link: { color: COLOR.TEXT.BRAND_TEXT, textDecorationLine: 'underline' },
    bone: { height: SIZE[7], marginTop: SIZE[1], borderRadius: BORDER_RADIUS[1] },

    sheet: { padding: SIZE[2] },
    sheetHeading: { marginBottom: SIZE[1.5], color: COLOR.TEXT.BRAND_TEXT },
  });
};
