import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme, { color }: { color?: string }) => {
  const accent = color || COLOR.ERROR[500];
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    icon: { width: SIZE[2], height: SIZE[2], aspectRatio: 1, marginEnd: SIZE[0.5], tintColor: accent },
    caption: { color: COLOR.NEUTRALS.WHITE, marginEnd: SIZE[0.5] },
    number: { color: accent },
    colon: { color: accent, marginHorizontal: SIZE[0.25] },
  });
};
