/*
 * Styles the network log's sheet, 85 percent of the window high, with a dark strip on top for the
 * centred white hashes.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DIMENSION, DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    sheet: { height: DIMENSION.window.height * 0.85 },
    strip: {
      padding: SIZE[2],
      borderTopLeftRadius: 15,
      borderTopRightRadius: 15,
      backgroundColor: '#000000e2',
    },
    hashes: { fontSize: 16, textAlign: 'center', color: COLOR.NEUTRALS.WHITE },
  });
