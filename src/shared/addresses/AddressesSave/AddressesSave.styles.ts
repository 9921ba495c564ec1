import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    block: { flexGrow: 1, flexShrink: 1 },
    header: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1], padding: SIZE[2], paddingBottom: SIZE[0.5] },
    headerIcon: { width: SIZE[3], height: SIZE[3] },
    titles: { flex: 1 },
    subTitle: { color: COLOR.TEXT.SECONDARY_TEXT },
    panel: { paddingHorizontal: SIZE[2], borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.BACKGROUND[500] },
    pagePanel: { margin: SIZE[2], paddingVertical: SIZE[1] },
    footer: {
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1.25],
      backgroundColor: COLOR.BACKGROUND[500],
      boxShadow: `0 -2px 8px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.1)}`,
    },
    add: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[1],
      minHeight: SIZE[5.5],
      borderRadius: BORDER_RADIUS[1],
    },
    outlined: {
      borderWidth: STROKE[2],
      borderColor: COLOR.PILLS.BACKGROUND_SELECTED,
      backgroundColor: COLOR.BACKGROUND[500],
    },
    filled: { backgroundColor: COLOR.PILLS.BACKGROUND_SELECTED },
  });
