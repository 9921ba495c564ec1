/*
 * Builds the styles that the tracker sheets share, from the sizes and colours of the theme.
 * Components pass `generateStyles` to `useThemedStyleSheet` and pick entries by name, so a change
 * to a common one such as `row` or `rest` shows on several sheets.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

export function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) {
  // The surface under both `card` and `videoBox`; a change here reaches both.
  const ground = { borderRadius: BORDER_RADIUS[2], backgroundColor: COLOR.BACKGROUND[200] };
  // `wideCard` holds nothing but a width, so it has to follow `card` in a style array to have an
  // effect. `flex: 1` on `rewardButton` gives two buttons equal halves of their row, and
  // `flexShrink` on `rewardLabel` lets a long label wrap beside its icon.
  return StyleSheet.create({
    scrim: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.5),
    },
    card: { ...ground, width: '80%', maxHeight: '90%' },
    wideCard: { width: '90%' },
    content: { gap: SIZE[2], padding: SIZE[2] },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    rest: { flex: 1 },
    centred: { textAlign: 'center' },
    icon: { width: SIZE[2], height: SIZE[2] },
    closeIcon: { width: SIZE[3], height: SIZE[3] },
    divider: { height: STROKE[2], backgroundColor: COLOR.DIVIDERS.LIGHT },

    option: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5], minHeight: SIZE[5.5] },
    optionImage: { width: SIZE[3], height: SIZE[3] },

    wheelBox: {
      alignItems: 'center',
      marginTop: SIZE[1],
      overflow: 'hidden',
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
    },

    rewardPicture: { alignSelf: 'center', width: SIZE[28], maxWidth: '100%', height: SIZE[28] },
    rewardClose: { position: 'absolute', top: SIZE[1.5], right: SIZE[1.5] },
    rewardButton: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[1],
      minHeight: SIZE[6],
      paddingHorizontal: SIZE[1],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
    },
    rewardLabel: { flexShrink: 1, textAlign: 'center' },

    videoFrame: { width: '90%', height: '80%' },
    videoBox: { ...ground, flex: 1, overflow: 'hidden' },
  });
}
