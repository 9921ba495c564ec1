/*
 * Builds the look of a text field from the theme and two flags: an error recolours the frame and
 * the label together, and a prefix moves the start of the typed text.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

interface Params {
  hasError: boolean;
  hasPrefix: boolean;
}

/**
 * Label and prefix lie outside the layout and let presses through to the input. The label sits on
 * the upper edge, where its white ground interrupts the frame. As the prefix takes no room, the
 * input has to begin at SIZE[7] instead of SIZE[2] to keep the text clear of it.
 */
export function generateStyles({ DLS }: ITheme, { hasError, hasPrefix }: Params) {
  const { BORDER_RADIUS, COLOR, SIZE, STROKE } = DLS;
  return StyleSheet.create({
    box: {
      justifyContent: 'center',
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: hasError ? COLOR.ERROR[500] : COLOR.NEUTRALS.TEXT_FIELD_STROKE,
    },
    label: {
      pointerEvents: 'none',
      position: 'absolute',
      top: -SIZE[0.75],
      left: SIZE[1.5],
      paddingHorizontal: SIZE[0.5],
      backgroundColor: COLOR.NEUTRALS.WHITE,
      color: hasError ? COLOR.ERROR[500] : COLOR.TEXT.SECONDARY_TEXT,
    },
    prefix: { pointerEvents: 'none', position: 'absolute', left: SIZE[2] },
    // It fills the frame, so that a press anywhere in it begins to type.
    input: { minHeight: SIZE[6.5], paddingStart: hasPrefix ? SIZE[7] : SIZE[2], paddingEnd: SIZE[2] },
    error: { marginTop: SIZE[0.5], color: COLOR.ERROR[500] },
  });
}
