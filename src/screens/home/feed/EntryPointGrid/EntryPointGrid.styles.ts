import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: {
      // Neighbours are equally high.
      flexGrow: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      padding: SIZE[1.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.PILLS.BACKGROUND_DISABLED,
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    icon: { width: SIZE[3], height: SIZE[3] },
    texts: { flex: 1, gap: SIZE[0.5] },
  });
