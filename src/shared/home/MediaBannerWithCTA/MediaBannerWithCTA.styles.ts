import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export function generateStyles(
  { DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE }, DIMENSION }: ITheme,
  { aspectRatio }: { aspectRatio: number },
) {
  const width = DIMENSION.window.width - SIZE[4] - SIZE[0.25];
  return StyleSheet.create({
    outer: { marginTop: SIZE[2], paddingHorizontal: SIZE[2], alignItems: 'center' },
    inner: { alignItems: 'center', overflow: 'hidden' },
    // In a centred box a phone would let it grow as high as the whole page.
    list: { flexGrow: 0 },
    frame: {
      width,
      height: width / aspectRatio,
      borderRadius: BORDER_RADIUS[2],
      borderWidth: STROKE[2],
      borderColor: COLOR.PILLS.BACKGROUND_DISABLED,
      overflow: 'hidden',
    },
  });
}

interface ButtonColors {
  textColor?: string;
  buttonBgColor?: string;
  btnBorderColor?: string;
}

export const generateButtonStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme,
  { textColor, buttonBgColor, btnBorderColor }: ButtonColors,
) =>
  StyleSheet.create({
    button: {
      position: 'absolute',
      left: SIZE[2],
      right: SIZE[2],
      bottom: SIZE[2],
      height: SIZE[5],
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: BORDER_RADIUS[1],
      borderWidth: STROKE[2],
      borderColor: btnBorderColor || 'transparent',
      backgroundColor: buttonBgColor || COLOR.NEUTRALS.WHITE,
    },
    label: { textAlign: 'center', color: textColor || COLOR.TEXT.BRAND_TEXT },
  });
