/*
 * Builds the styles of the net banking screen from the theme: the search box, the tiles of
 * featured banks and the rows of the full list.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE, TYPOGRAPHY } }: ITheme) {
  // The search field is a bare `TextInput`, so it has to take its font from the theme here.
  const { fontFamily, fontSize } = TYPOGRAPHY.VARIANTS['body-base-regular'];
  // Shared by the search box and the tile squares, which add their own border colours. `as const`
  // keeps 'center' a literal type; widened to string, it wouldn't fit the style types.
  const frame = { borderWidth: STROKE[2], borderRadius: BORDER_RADIUS[1], alignItems: 'center' } as const;
  return StyleSheet.create({
    search: {
      ...frame,
      height: SIZE[6],
      flexDirection: 'row',
      gap: SIZE[1],
      paddingHorizontal: SIZE[1.5],
      borderColor: COLOR.NEUTRALS.TEXT_FIELD_STROKE,
    },
    searchIcon: { width: SIZE[2.5], height: SIZE[2.5] },
    input: {
      flex: 1,
      alignSelf: 'stretch',
      padding: 0,
      outlineWidth: 0,
      outlineStyle: 'solid',
      fontFamily,
      fontSize,
      color: COLOR.TEXT.PRIMARY_TEXT,
    },
    tiles: { flexDirection: 'row', gap: SIZE[1.5] },
    tile: { flex: 1, maxWidth: SIZE[10], gap: SIZE[0.5] },
    square: { ...frame, aspectRatio: 1, justifyContent: 'center', borderColor: COLOR.DIVIDERS.LIGHT },
    bankIcon: { width: '60%', height: '60%' },
    centred: { textAlign: 'center' },
    divider: { height: STROKE[2], backgroundColor: COLOR.DIVIDERS.LIGHT },
    row: { minHeight: SIZE[6], flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    label: { flex: 1 },
    toTheRight: { transform: [{ rotate: '90deg' }] },
  });
}
