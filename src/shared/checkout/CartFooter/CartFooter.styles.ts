import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    footer: { borderTopWidth: STROKE[2], borderColor: COLOR.DIVIDERS.LIGHT, backgroundColor: COLOR.BACKGROUND[200] },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: SIZE[1.5],
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1.5],
    },
    price: { gap: SIZE[0.5] },
    link: { color: COLOR.SUCCESS[500] },
    // A long price takes its room from the button.
    button: {
      flexShrink: 1,
      alignItems: 'center',
      justifyContent: 'center',
      width: '64%',
      minHeight: SIZE[6],
      paddingHorizontal: SIZE[1],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    disabled: { backgroundColor: COLOR.PILLS.BACKGROUND_DISABLED },
    loading: { opacity: 0.5 },
  });
