/*
 * Turns the theme's sizes and colours into the styles shared by the login page and its banner; the
 * content column fills the width up to a maximum and stays centred on wider screens.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateAuthStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.NEUTRALS.WHITE },
    banner: { width: '100%', aspectRatio: 2.5 },
    content: {
      width: '100%',
      maxWidth: SIZE[60],
      alignSelf: 'center',
      gap: SIZE[2],
      padding: SIZE[2],
      paddingBottom: SIZE[3],
    },
    heading: { gap: SIZE[0.5], marginBottom: SIZE[0.5] },
    subtitleLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SIZE[1] },
    subtitle: { color: COLOR.TEXT.SECONDARY_TEXT },
  });
