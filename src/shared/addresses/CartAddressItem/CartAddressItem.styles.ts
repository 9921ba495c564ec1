import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

export const generateStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme,
  { backgroundColor }: { backgroundColor?: string } = {},
) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      width: '100%',
      minHeight: SIZE[6],
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1],
      backgroundColor: COLOR.SECONDARY[400],
      boxShadow: `0 -2px 6px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.08)}`,
    },
    texts: { flex: 1, gap: SIZE[0.25] },
    firstLine: { flexDirection: 'row' },
    pincode: { flexShrink: 0 },
    street: { flexShrink: 1, maxWidth: '55%' },
    message: { color: COLOR.SUCCESS[500] },

    bones: { flex: 1, gap: 10 },
    bone: { borderRadius: BORDER_RADIUS[0.5] },

    frame: {
      borderBottomLeftRadius: BORDER_RADIUS[1],
      borderBottomRightRadius: BORDER_RADIUS[1],
      backgroundColor: backgroundColor || 'transparent',
    },
    card: {
      borderWidth: STROKE[2],
      borderColor: backgroundColor || COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[200],
      overflow: 'hidden',
    },
    band: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      paddingHorizontal: SIZE[1.5],
      paddingVertical: SIZE[0.75],
      backgroundColor: COLOR.SECONDARY[500],
    },
    bandText: { flex: 1, color: COLOR.PRIMARY[500] },
    cardRow: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5], padding: SIZE[1.5] },
    cardStreet: { opacity: 0.6 },
  });
