/*
 * Lays out the carousel from the theme: `page` takes the window's width, the same width `Pages`
 * uses for its offsets, and `expand` floats over a video's lower right corner.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const generateStyles = ({ DLS: { COLOR, SIZE }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    page: { width: DIMENSION.window.width },
    video: { flex: 1 },
    expand: {
      position: 'absolute',
      right: SIZE[1],
      bottom: SIZE[1],
      width: SIZE[3.5],
      height: SIZE[3.5],
      justifyContent: 'center',
      alignItems: 'center',
      borderRadius: SIZE[23],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    gap: { height: SIZE[1] },
  });
