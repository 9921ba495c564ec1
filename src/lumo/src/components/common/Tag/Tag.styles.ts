/*
 * Builds the pill and the colour of its label from the theme, unless the caller gives colours. An
 * empty string counts as no colour, since `||` passes it over where `??` would keep it.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

interface Params {
  textColor?: string;
  backgroundColor?: string;
}

export const generateStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme,
  { textColor, backgroundColor }: Params,
) =>
  StyleSheet.create({
    tag: {
      alignSelf: 'flex-start',
      alignItems: 'center',
      justifyContent: 'center',
      maxWidth: SIZE[14],
      paddingVertical: SIZE[0.5],
      paddingHorizontal: SIZE[1],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: backgroundColor || COLOR.TAG.HIGHLIGHTED_TAG_BACKGROUND,
    },
    label: { color: textColor || COLOR.NEUTRALS.BLACK },
  });
