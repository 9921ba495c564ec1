/*
 * Turns a button's optional look into its two styles, with theme values for what is left out.
 * Sizes go through one helper that takes numbers and texts alike.
 */
import { StyleSheet } from 'react-native';

import { pxToNumber } from '@/core/layout/pxToNumber';

import { type ITheme, mappedSizesInNumber } from '../../../theme';

/** A number, or a text such as "12px". */
type Size = number | string;

/**
 * Empty texts count as missing for the colours, as does a width of 0, which becomes 100%.
 */
export interface IButtonLook {
  fontColor?: string;
  buttonBackgroundColor?: string;
  buttonBorderRadius?: Size;
  buttonPaddingTop?: Size;
  buttonPaddingBottom?: Size;
  /** In per cent of the parent. */
  buttonWidth?: number;
}

export function generateStyles({ DLS: { COLOR, SIZE } }: ITheme, look: IButtonLook) {
  // A size that comes out as 0 or NaN becomes SIZE[2], for the radius too: "round" gives 16, while
  // a radius left out starts from SIZE[1].
  const sizeOf = (size: Size) => mappedSizesInNumber(pxToNumber(size)) || SIZE[2];
  return StyleSheet.create({
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      width: `${look.buttonWidth || 100}%`,
      paddingTop: sizeOf(look.buttonPaddingTop ?? SIZE[2]),
      paddingBottom: sizeOf(look.buttonPaddingBottom ?? SIZE[2]),
      borderRadius: sizeOf(look.buttonBorderRadius ?? SIZE[1]),
      backgroundColor: look.buttonBackgroundColor || COLOR.PILLS.BACKGROUND_DISABLED,
    },
    label: { color: look.fontColor || COLOR.TEXT.BRAND_TEXT },
  });
}
