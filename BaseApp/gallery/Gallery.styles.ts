import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: COLOR.BACKGROUND[100] },
    chapters: { flexGrow: 0, flexShrink: 0, backgroundColor: COLOR.PRIMARY[500] },
    chapterList: { paddingHorizontal: SIZE[1] },
    chapter: { minHeight: SIZE[6], justifyContent: 'center', paddingHorizontal: SIZE[1.5] },
    samples: { padding: SIZE[2], gap: SIZE[2] },
    sample: {
      gap: SIZE[1.5],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[1],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      backgroundColor: COLOR.BACKGROUND[500],
    },
  });
