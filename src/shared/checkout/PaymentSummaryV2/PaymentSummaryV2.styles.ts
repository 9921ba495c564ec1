import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    bill: { gap: SIZE[1], padding: SIZE[2] },
    cartHeading: { paddingHorizontal: SIZE[1.5] },
    subtitle: { color: COLOR.TEXT.SECONDARY_TEXT },
    box: { overflow: 'hidden', borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.BACKGROUND[200] },
    framedBox: { borderWidth: STROKE[2], borderColor: COLOR.DIVIDERS.LIGHT },
    cartBox: { marginBottom: SIZE[6] },
    lines: { gap: SIZE[1], padding: SIZE[1.5] },
    line: { flexDirection: 'row', justifyContent: 'space-between', gap: SIZE[2] },
    wrapping: { flexShrink: 1 },
    value: { flexShrink: 0, maxWidth: '50%', textAlign: 'right' },
    callout: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      paddingHorizontal: SIZE[1.5],
      paddingVertical: SIZE[1],
    },
    calloutIcon: { width: SIZE[2.5], height: SIZE[2.5] },
  });
