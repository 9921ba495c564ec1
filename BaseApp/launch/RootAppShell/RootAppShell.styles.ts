import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    cover: {
      position: 'absolute',
      inset: 0,
      zIndex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    text: { margin: SIZE[2], textAlign: 'center' },
    spinner: { height: SIZE[5], justifyContent: 'center' },
  });
