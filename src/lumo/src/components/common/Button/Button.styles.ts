/*
 * Turns a button's parameters into styles for its box and its label. One accent colour serves as
 * the fill of the primary variant and as the border of the secondary one, while the label's colour
 * is chosen separately to suit what lies behind it. The generators at the end take the parameters
 * first and return a function of the theme, the form that `useThemedStyleSheet` is given.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import type { ITheme } from '../../../theme';
import { convertHexToRGBA } from '../../../utils';

export type ButtonVariant = 'primary' | 'secondary' | 'tertiary';
type ButtonSize = 'lg' | 'md' | 'sm';

export interface IButtonStyleParams {
  variant: ButtonVariant;
  size: ButtonSize;
  disabled: boolean;
  /** Where the accent colour comes from. */
  pickTheme: 'BRAND' | 'CATEGORY';
  /**
   * Counts only when `pickTheme` is 'CATEGORY'; without a name the brand's colours are used.
   */
  category?: string;
  /**
   * Despite its name it replaces the label's colour in every state, not just when disabled.
   */
  disabledTextColor?: string;
}

/**
 * Typed by any string with partial values, so an unknown size gives undefined and the button
 * simply has no padding.
 */
export const buttonSizeToStyleMap = ({ DLS: { SIZE } }: ITheme): Partial<Record<string, { padding: number }>> => ({
  lg: { padding: SIZE[2] },
  md: { padding: SIZE[1] },
  sm: { padding: SIZE[0.75] },
});

export const commonButtonStyles: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  alignSelf: 'flex-start',
  borderRadius: 8,
};

/** In a row the box gives way to side margins that a caller sets. */
export const fullWidthRow: ViewStyle = { flexDirection: 'row', justifyContent: 'center' };
export const fullWidthBox: ViewStyle = { width: '100%', flexShrink: 1 };

/** A long label wraps beside its icon. */
export const withIcon: ViewStyle = { flexShrink: 1, flexDirection: 'row', alignItems: 'center' };

/** A button that can't be pressed loses its category's colour too. */
export function getPrimaryBgColor({ DLS: { COLOR } }: ITheme, params: IButtonStyleParams): string {
  const { disabled, pickTheme, category } = params;
  // Tested before the category, so a disabled button fades the brand's colour: #22548A becomes
  // rgba(34, 84, 138, 0.5).
  if (disabled) return convertHexToRGBA(COLOR.PRIMARY[500], 0.5);
  return pickTheme === 'CATEGORY' && category ? COLOR.CATEGORY(category)[400] : COLOR.PRIMARY[500];
}

export function getButtonVariantToStyleMap(
  theme: ITheme,
  params: IButtonStyleParams,
): Record<ButtonVariant, ViewStyle> {
  const accent = getPrimaryBgColor(theme, params);
  return {
    primary: { backgroundColor: accent },
    secondary: {
      backgroundColor: theme.DLS.COLOR.BACKGROUND[100],
      borderStyle: 'solid',
      borderWidth: theme.DLS.STROKE[2],
      borderColor: accent,
    },
    tertiary: { backgroundColor: 'transparent' },
  };
}

function getTextVariantColor(params: IButtonStyleParams, { DLS: { COLOR } }: ITheme): string {
  const { variant, disabled, pickTheme, category } = params;
  // Also when it is disabled: grey can't be read on the faded fill.
  if (variant === 'primary') return COLOR.NEUTRALS.WHITE;
  // Reached by the secondary and tertiary variants only, and before the category is looked at.
  if (disabled) return COLOR.TEXT.DISABLED_TEXT;
  return pickTheme === 'CATEGORY' && category ? COLOR.CATEGORY(category)[400] : COLOR.TEXT.BRAND_TEXT;
}

/**
 * Builds all the variants at once; the caller picks one by name.
 */
export const variantStylesGenerator = (params: IButtonStyleParams) => (theme: ITheme) =>
  StyleSheet.create(getButtonVariantToStyleMap(theme, params));

export const getTextStyleGenerator =
  (params: IButtonStyleParams) =>
  (theme: ITheme): TextStyle => ({
    color: params.disabledTextColor || getTextVariantColor(params, theme),
    marginHorizontal: theme.DLS.SIZE[params.size === 'sm' ? 0.5 : 1],
    textAlign: 'center',
    flexShrink: 1,
  });
