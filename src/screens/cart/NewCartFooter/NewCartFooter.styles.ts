import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    bar: {
      backgroundColor: COLOR.BACKGROUND[500],
      boxShadow: `0 -2px 8px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.1)}`,
    },
    button: {
      minHeight: SIZE[6.5],
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: SIZE[1],
      marginHorizontal: SIZE[2],
      marginVertical: SIZE[1.5],
      paddingHorizontal: SIZE[1.5],
      paddingVertical: SIZE[0.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    waiting: { justifyContent: 'center', backgroundColor: COLOR.PILLS.BACKGROUND_DISABLED, opacity: 0.5 },
    offer: { maxWidth: '40%', flexDirection: 'row', alignItems: 'center', gap: SIZE[0.75] },
    amounts: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: SIZE[0.5] },
    white: { color: COLOR.NEUTRALS.WHITE },
    struck: { color: COLOR.PRIMARY[200], textDecorationLine: 'line-through' },
    tag: {
      flexShrink: 0,
      paddingHorizontal: SIZE[0.5],
      paddingVertical: SIZE[0.25],
      borderRadius: BORDER_RADIUS[0.5],
      color: COLOR.PRIMARY[100],
      backgroundColor: COLOR.PRIMARY[400],
      overflow: 'hidden',
    },
    action: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      paddingLeft: SIZE[1.5],
      borderLeftWidth: STROKE[2],
      borderLeftColor: COLOR.PRIMARY[300],
    },
  });
