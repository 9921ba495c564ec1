import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    list: { gap: SIZE[1.5], padding: SIZE[2] },
    card: {
      overflow: 'hidden',
      marginBottom: SIZE[1],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    line: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5], padding: SIZE[1.5] },
    texts: { flex: 1, gap: SIZE[0.75] },
    firstLine: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    name: { flex: 1 },
    secondary: { color: COLOR.TEXT.SECONDARY_TEXT },
    cta: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.5] },
    ctaText: { flexShrink: 1, color: COLOR.PRIMARY[500] },
    divider: { alignSelf: 'flex-end', width: '95%', height: STROKE[2], backgroundColor: COLOR.DIVIDERS.LIGHT },
    rating: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: SIZE[1],
      paddingHorizontal: SIZE[1.5],
      paddingBottom: SIZE[0.5],
    },
    ratingText: { flexShrink: 1, color: COLOR.TEXT.SECONDARY_TEXT },
    feedback: { justifyContent: 'center', minHeight: SIZE[5.5] },
    stars: { flexDirection: 'row' },
    star: { minWidth: SIZE[4.5] },
    empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SIZE[2], padding: SIZE[2] },
    emptyPicture: { width: SIZE[13], height: SIZE[13] },
    emptyText: { textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
  });
