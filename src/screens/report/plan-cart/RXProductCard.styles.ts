import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    card: { gap: SIZE[1], padding: SIZE[1.5], borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.NEUTRALS.WHITE },
    row: { flexDirection: 'row', gap: SIZE[1] },
    identity: { flexDirection: 'row', gap: SIZE[1] },
    image: { width: SIZE[10], height: SIZE[10] },
    rating: { position: 'absolute', right: 0, bottom: 0 },
    names: { flex: 1 },
    brand: { color: COLOR.TEXT.BRAND_TEXT },
    // As wide as the stepper, so that the name keeps its lines while a spinner or "Add" stands there.
    buying: { alignItems: 'flex-end', gap: SIZE[1], minWidth: SIZE[10] },
    prices: { flexDirection: 'row', alignItems: 'baseline', gap: SIZE[0.5] },
    struck: { textDecorationLine: 'line-through', color: COLOR.TEXT.SECONDARY_TEXT },
    quantity: { justifyContent: 'center', minHeight: SIZE[4] },
    concern: {
      alignSelf: 'flex-start',
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[0.25],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.CATEGORY('hair')[200],
    },
    alert: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      padding: SIZE[1],
      borderRadius: BORDER_RADIUS[1],
    },
  });
