import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    section: { gap: SIZE[1], paddingHorizontal: SIZE[2], paddingTop: SIZE[2] },
    title: { paddingHorizontal: SIZE[1.5] },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      minHeight: SIZE[7],
      padding: SIZE[1.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    appliedRow: { borderStyle: 'dashed', borderColor: COLOR.PRIMARY[500] },
    icon: { width: SIZE[3], height: SIZE[3] },
    texts: { flex: 1, gap: SIZE[0.25] },
    accent: { color: COLOR.PRIMARY[500] },
  });
