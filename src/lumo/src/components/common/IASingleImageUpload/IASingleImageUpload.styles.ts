import { Platform, StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    tile: {
      flex: 1,
      aspectRatio: 1,
      borderWidth: STROKE[2],
      borderStyle: Platform.OS === 'android' ? 'dashed' : 'solid',
      borderColor: COLOR.NEUTRALS.TEXT_FIELD_STROKE,
      borderRadius: BORDER_RADIUS[1],
      overflow: 'hidden',
    },
    content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    cancel: { position: 'absolute', top: SIZE[0.5], right: SIZE[0.5] },
    source: { minHeight: SIZE[5.5], justifyContent: 'center' },
  });
