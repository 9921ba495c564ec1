import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    page: {
      flexGrow: 1,
      width: '100%',
      maxWidth: SIZE[45],
      alignSelf: 'center',
      justifyContent: 'center',
      gap: SIZE[2],
      padding: SIZE[3],
    },
    picture: { alignSelf: 'center' },
    title: { textAlign: 'center' },
    text: { marginBottom: SIZE[1], textAlign: 'center' },
  });
