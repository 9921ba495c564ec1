/*
 * Styles for a row with a title, a bar that fills from the left and a number, in colours that the
 * caller may override.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

interface Params {
  completeColor: string;
  incompleteColor: string;
}

export function generateStyles({ DLS: { COLOR, SIZE } }: ITheme, { completeColor, incompleteColor }: Params) {
  // Shared by the track and its filled part, so that both keep the same height and the same round
  // ends. An empty colour in either parameter gives way to the theme's.
  const bar = { height: SIZE[1], borderRadius: SIZE[1] };
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SIZE[2] },
    // Half of the row stays the bar's.
    title: { flexShrink: 1, maxWidth: '50%' },
    track: { ...bar, flex: 1, marginHorizontal: SIZE[1], backgroundColor: incompleteColor || COLOR.DIVIDERS.LIGHT },
    complete: {
      ...bar,
      alignItems: 'flex-end',
      justifyContent: 'center',
      paddingRight: SIZE[0.12],
      backgroundColor: completeColor || COLOR.SUCCESS[500],
    },
    dot: { width: SIZE[0.5], height: SIZE[0.5], borderRadius: SIZE[0.5], backgroundColor: COLOR.NEUTRALS.WHITE },
  });
}
