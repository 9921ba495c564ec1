import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const generateStyles = ({ DLS: { COLOR, SIZE, STROKE }, DIMENSION: { window } }: ITheme) =>
  StyleSheet.create({
    box: {
      width: window.width - SIZE[4],
      height: window.height * 0.75,
      borderWidth: STROKE[2],
      borderColor: COLOR.SUCCESS[500],
    },
    heading: {
      width: '100%',
      height: SIZE[6],
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: COLOR.SUCCESS[500],
    },
    photo: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    image: { width: '100%', height: '100%' },
    close: { alignSelf: 'center', width: SIZE[5], height: SIZE[5], marginTop: SIZE[2] },
  });
