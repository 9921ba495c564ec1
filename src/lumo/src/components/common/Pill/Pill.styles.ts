import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-evenly',
      width: SIZE[6],
      height: SIZE[2],
      borderRadius: BORDER_RADIUS[1],
    },
    text: { color: COLOR.NEUTRALS.WHITE, paddingBottom: SIZE[0.5] },
    icon: { width: SIZE[1], height: SIZE[1], transform: [{ scale: 1.2 }] },
  });
