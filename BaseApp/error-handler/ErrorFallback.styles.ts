import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: SIZE[3],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    picture: { width: SIZE[20], height: SIZE[20] },
    title: { marginBottom: SIZE[1], textAlign: 'center' },
    subtitle: { marginBottom: SIZE[5], textAlign: 'center' },
    button: {
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1],
      borderRadius: SIZE[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    label: { color: COLOR.SECONDARY[500] },
  });
