import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    card: {
      marginHorizontal: SIZE[2],
      marginVertical: SIZE[1],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[200],
      boxShadow: `0 1px 6px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.15)}`,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[2], padding: SIZE[2] },
    words: { flex: 1, gap: SIZE[0.25] },
    down: { transform: [{ rotate: '180deg' }] },
    right: { transform: [{ rotate: '90deg' }] },
  });
