/*
 * Builds the styles shared by the category step, the language step and the sheet around them from
 * the theme's sizes and colours.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) => {
  // Spread into both kinds of option. The selected styles change colours but never the border's
  // width, so choosing an option doesn't shift the layout.
  const frame = { borderWidth: STROKE[2], borderColor: COLOR.DIVIDERS.LIGHT, borderRadius: BORDER_RADIUS[1] };
  // Three language cells of 33.33% fill a row. The space between them is padding inside each cell,
  // because a column gap would add to the width and push the third cell onto the next line.
  return StyleSheet.create({
    close: { alignSelf: 'flex-end', marginTop: SIZE[0.5], marginEnd: SIZE[1] },
    headings: { gap: SIZE[0.5], paddingHorizontal: SIZE[2], paddingBottom: SIZE[2] },
    centred: { textAlign: 'center' },
    secondary: { color: COLOR.TEXT.SECONDARY_TEXT },
    footer: { padding: SIZE[2] },
    categories: { gap: SIZE[1], paddingHorizontal: SIZE[2] },
    category: { ...frame, flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5], padding: SIZE[1.5] },
    emptyMark: { borderColor: COLOR.TEXT.SECONDARY_TEXT, opacity: 1 },
    selectedCategory: { borderColor: COLOR.PRIMARY[500] },
    categoryIcon: { width: SIZE[4], height: SIZE[4] },
    categoryLabel: { flex: 1 },
    languages: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SIZE[1], paddingHorizontal: SIZE[1.5] },
    cell: { width: '33.33%', paddingHorizontal: SIZE[0.5] },
    language: { ...frame, flexGrow: 1, justifyContent: 'center', minHeight: SIZE[8], padding: SIZE[0.5] },
    selectedLanguage: { borderColor: COLOR.PRIMARY[500], backgroundColor: COLOR.PRIMARY[100] },
    selectedTitle: { color: COLOR.PRIMARY[500] },
    completion: { alignItems: 'center', gap: SIZE[1], paddingHorizontal: SIZE[2], paddingBottom: SIZE[5] },
    picture: { width: 140, height: 140 },
  });
};
