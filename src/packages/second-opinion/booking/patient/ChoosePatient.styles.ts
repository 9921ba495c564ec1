/*
 * Styles for a list of bordered cards with a selected state, an icon, details and a coloured band,
 * along with an entry for adding and a footer. They are built from the theme's sizes and colours.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/**
 * `edit` is positioned absolutely and takes no room of its own, so `row` has a wider padding at
 * its end. `selectedCard` changes only the border's colour, which keeps the layout still on
 * selection.
 */
export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    list: { gap: SIZE[1.5], padding: SIZE[2] },
    addNew: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SIZE[1], minHeight: SIZE[6] },
    addNewText: { color: COLOR.PRIMARY[500] },
    footer: { padding: SIZE[2] },
    card: {
      overflow: 'hidden',
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    selectedCard: { borderColor: COLOR.PRIMARY[500] },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5], padding: SIZE[1.5], paddingEnd: SIZE[5.5] },
    iconBox: {
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      width: SIZE[7],
      height: SIZE[7],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[100],
    },
    icon: { width: SIZE[7], height: SIZE[7] },
    details: { flex: 1, gap: SIZE[0.5] },
    secondary: { color: COLOR.TEXT.SECONDARY_TEXT },
    edit: { position: 'absolute', top: 0, right: 0 },
    band: { padding: SIZE[0.5], backgroundColor: COLOR.PRIMARY[500] },
    bandText: { textAlign: 'center', color: COLOR.NEUTRALS.WHITE },
  });
