import { Platform, StyleSheet } from 'react-native';

import { type ITheme, textVariant } from '../../../theme';

interface Params {
  variant?: string;
  isFocused: boolean;
  isDisabled: boolean;
  hasError: boolean;
  /** Lines to leave room for. */
  lines: number;
}

/** Browsers on iOS zoom into a field whose text is smaller, and stay there. */
const SMALLEST_IN_BROWSER = 16;

export function generateStyles(theme: ITheme, { variant, isFocused, isDisabled, hasError, lines }: Params) {
  const { BORDER_RADIUS, COLOR, SIZE, STROKE } = theme.DLS;
  const text = textVariant(theme, variant);
  const fontSize = Platform.OS === 'web' ? Math.max(text.fontSize, SMALLEST_IN_BROWSER) : text.fontSize;
  const lineHeight = (text.textInputLineHeight * fontSize) / text.fontSize;
  const restingColor = isFocused ? COLOR.PRIMARY[500] : COLOR.NEUTRALS.TEXT_FIELD_STROKE;
  return StyleSheet.create({
    label: { marginBottom: SIZE[0.5] },
    input: {
      minHeight: Math.max(SIZE[5.5], lines * lineHeight + SIZE[3]),
      paddingVertical: SIZE[1],
      paddingHorizontal: SIZE[1.5],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: hasError ? COLOR.ERROR[500] : restingColor,
      // The border shows the focus, in place of the browser's ring.
      outlineStyle: 'solid',
      outlineWidth: 0,
      textAlignVertical: lines > 1 ? 'top' : 'center',
      color: isDisabled ? COLOR.TEXT.DISABLED_TEXT : COLOR.TEXT.PRIMARY_TEXT,
      fontFamily: text.fontFamily,
      fontSize,
      lineHeight,
    },
    note: { marginTop: SIZE[0.5], color: hasError ? COLOR.ERROR[500] : COLOR.TEXT.SECONDARY_TEXT },
  });
}
