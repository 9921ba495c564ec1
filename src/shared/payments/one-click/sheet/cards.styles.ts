import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      gap: SIZE[1.5],
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5] },
    tightRow: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.5] },
    texts: { flex: 1, gap: SIZE[0.25] },
    picture: { width: SIZE[7], height: SIZE[7], borderRadius: BORDER_RADIUS[0.5] },
    mark: { width: SIZE[2], height: SIZE[2] },
    icon: { width: SIZE[3], height: SIZE[3] },
    struck: { color: COLOR.TEXT.SECONDARY_TEXT, textDecorationLine: 'line-through' },
    note: { flexShrink: 1, color: COLOR.TEXT.SECONDARY_TEXT },

    consultation: { padding: SIZE[1.5], borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.PRIMARY[100] },
    gift: { borderWidth: STROKE[2], borderStyle: 'dashed', borderColor: COLOR.PRIMARY[500] },

    priceBox: {
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[200],
      overflow: 'hidden',
    },
    part: { gap: SIZE[1], padding: SIZE[1.5] },
    savings: { backgroundColor: COLOR.SUCCESS[100] },
    payLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SIZE[1] },
    summaryRow: { flexDirection: 'row', justifyContent: 'space-between', gap: SIZE[1] },
  });
