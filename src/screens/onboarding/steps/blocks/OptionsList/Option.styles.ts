/*
 * Builds the styles for both looks of an option, the row and the card, from the theme and the
 * option's state. Selection changes the colours, while `multiSelect` changes only the corners of
 * the mark's backing.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

interface Params {
  isSelected: boolean;
  multiSelect: boolean;
}

export function generateStyles({ DLS: { COLOR, SIZE } }: ITheme, { isSelected, multiSelect }: Params) {
  const accent = COLOR.PRIMARY[500];
  // The frame and `cardMark` share this colour, so a mark lying over the picture keeps the card's
  // own background behind it.
  const backgroundColor = isSelected ? COLOR.PRIMARY[100] : COLOR.NEUTRALS.WHITE;
  // `cornerMark` is positioned absolutely, taking the mark out of the layout so that the picture
  // doesn't move down for it. `rowTexts` takes the width left over, which puts the row's mark at
  // the far end.
  return StyleSheet.create({
    frame: {
      flexGrow: 1,
      gap: SIZE[1],
      padding: SIZE[1],
      borderWidth: SIZE[0.12],
      borderRadius: SIZE[1],
      borderColor: isSelected ? accent : COLOR.DIVIDERS.LIGHT,
      backgroundColor,
    },
    row: { flexDirection: 'row', alignItems: 'center', minHeight: SIZE[6], paddingHorizontal: SIZE[1.5] },
    rowImage: { width: SIZE[6], height: SIZE[6], borderRadius: SIZE[0.5] },
    rowTexts: { flex: 1 },
    rowTitle: { color: isSelected ? accent : COLOR.TEXT.PRIMARY_TEXT },
    rowSubtitle: { color: COLOR.TEXT.SECONDARY_TEXT },

    card: { paddingBottom: SIZE[1.5] },
    cardHead: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    cardImage: { width: '100%', aspectRatio: 1.5, alignSelf: 'center' },
    cardText: { flexShrink: 1, color: isSelected ? accent : COLOR.TEXT.SECONDARY_TEXT },
    cardSubtitle: { textAlign: 'center' },
    cardMark: { borderRadius: multiSelect ? SIZE[0.5] : SIZE[6.25], backgroundColor },
    cornerMark: { position: 'absolute', top: SIZE[0.5], left: SIZE[0.5], padding: SIZE[0.5] },

    radio: {
      opacity: 1,
      width: SIZE[2.5],
      height: SIZE[2.5],
      borderRadius: SIZE[1.25],
      borderColor: isSelected ? accent : COLOR.TEXT.DISABLED_TEXT,
    },
    radioDot: { width: SIZE[1.25], height: SIZE[1.25], borderRadius: SIZE[1.25] },
  });
}
