import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    text: { textAlign: 'center', color: COLOR.TEXT.PRIMARY_TEXT },
    faintText: { textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
    // Room for the longer ones, so that nothing jumps when they change.
    knowledge: { minHeight: SIZE[8], justifyContent: 'center' },
    button: { width: '100%', maxWidth: SIZE[50], marginTop: SIZE[1] },
  });
