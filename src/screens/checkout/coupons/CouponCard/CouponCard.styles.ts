import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) {
  const frame = { borderWidth: STROKE[2], borderColor: COLOR.DIVIDERS.LIGHT };
  const dashed = { borderWidth: STROKE[2], borderStyle: 'dashed', borderColor: COLOR.PRIMARY[300] } as const;
  return StyleSheet.create({
    card: { ...frame, width: '90%', borderRadius: BORDER_RADIUS[1] },
    inapplicable: { opacity: 0.4 },
    part: { gap: SIZE[0.75], paddingHorizontal: SIZE[2], paddingVertical: SIZE[1] },
    top: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    chip: { flexShrink: 1, flexDirection: 'row', gap: SIZE[0.5] },
    box: { ...dashed, justifyContent: 'center', padding: SIZE[0.5], borderRadius: BORDER_RADIUS[0.5] },
    codeBox: { flexShrink: 1, paddingHorizontal: SIZE[1] },
    logo: { width: SIZE[2.5], height: SIZE[2.5] },
    button: { justifyContent: 'center', minHeight: SIZE[5.5], marginLeft: 'auto', paddingLeft: SIZE[2] },
    buttonText: { textAlign: 'right' },
    divider: { justifyContent: 'center', height: SIZE[2] },
    // The left half of a circle, laid over the frame.
    notch: {
      position: 'absolute',
      right: -STROKE[2],
      width: SIZE[1],
      height: SIZE[2],
      overflow: 'hidden',
    },
    circle: {
      ...frame,
      width: SIZE[2],
      height: SIZE[2],
      borderRadius: SIZE[1],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    terms: { maxHeight: SIZE[12] },
  });
}
