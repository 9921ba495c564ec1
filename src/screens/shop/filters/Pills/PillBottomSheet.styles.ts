/*
 * Builds the styles that the sheet and its option rows share. Common pieces are spread into
 * several entries, so a change to one of them reaches each of those.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) {
  // `as const` keeps the literal types; widened to `string`, the values wouldn't fit the style
  // types once spread below.
  const centred = { alignItems: 'center', justifyContent: 'center' } as const;
  // Only a colour: each user adds the border widths it needs, the heading below, the buttons above
  // and the clear button all round.
  const divider = { borderColor: COLOR.DIVIDERS.LIGHT };
  const button = { ...centred, flex: 1, height: SIZE[6], borderRadius: BORDER_RADIUS[1] };
  return StyleSheet.create({
    close: {
      ...centred,
      alignSelf: 'center',
      width: SIZE[5],
      height: SIZE[5],
      marginBottom: SIZE[1.5],
      borderRadius: BORDER_RADIUS[3],
      backgroundColor: COLOR.BACKGROUND[500],
    },
    heading: { ...divider, padding: SIZE[2], borderBottomWidth: STROKE[2] },
    list: { flexGrow: 0, maxHeight: SIZE[39] },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[2], minHeight: SIZE[6], paddingHorizontal: SIZE[2] },
    label: { flex: 1 },
    chosenLabel: { color: COLOR.TEXT.BRAND_TEXT },
    box: { width: SIZE[2.5], height: SIZE[2.5], borderRadius: SIZE[0.25] },
    chosenBox: { backgroundColor: COLOR.PRIMARY[500] },
    round: { borderRadius: BORDER_RADIUS[3] },
    buttons: { ...divider, flexDirection: 'row', gap: SIZE[2], padding: SIZE[2], borderTopWidth: STROKE[2] },
    clear: { ...button, ...divider, borderWidth: STROKE[2] },
    apply: { ...button, backgroundColor: COLOR.PRIMARY[500] },
  });
}
