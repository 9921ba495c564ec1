import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.BACKGROUND[100] },
    empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SIZE[2], padding: SIZE[2] },
    emptyPicture: { width: SIZE[14], height: SIZE[10] },
    centred: { textAlign: 'center' },
    cards: { gap: SIZE[2], padding: SIZE[2] },
    row: { flexDirection: 'row', alignItems: 'flex-start', gap: SIZE[1.5] },
    brandFrame: {
      padding: SIZE[0.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    brand: { width: SIZE[5], height: SIZE[3.5] },
    texts: { flex: 1, alignItems: 'flex-start', gap: SIZE[0.5] },
    secondary: { color: COLOR.TEXT.SECONDARY_TEXT },
    delete: { color: COLOR.ERROR[500] },
    sheet: { gap: SIZE[1], padding: SIZE[2], backgroundColor: COLOR.BACKGROUND[200] },
    question: { gap: SIZE[1], marginBottom: SIZE[1] },
    button: { justifyContent: 'center', minHeight: SIZE[6], borderRadius: BORDER_RADIUS[1] },
    framed: { borderWidth: STROKE[2] },
  });
