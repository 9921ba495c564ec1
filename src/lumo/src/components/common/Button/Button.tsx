/*
 * Draws a button with a label and an optional icon. The parameters that decide its look are
 * gathered in one object and feed both the box's and the label's styles, while the remaining props
 * go on to `CustomPressable`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import CustomPressable, { type ICustomPressableProps } from '../CustomPressable';
import Typography, { type ITypographyProps } from '../Typography';
import {
  buttonSizeToStyleMap,
  commonButtonStyles,
  fullWidthBox,
  fullWidthRow,
  getTextStyleGenerator,
  type IButtonStyleParams,
  variantStylesGenerator,
  withIcon,
} from './Button.styles';

export interface IButtonProps extends Partial<IButtonStyleParams>, Omit<ICustomPressableProps, 'style' | 'disabled'> {
  /** The label. */
  children?: ReactNode;
  textVariant?: ITypographyProps['variant'];
  /** As wide as its parent, instead of as its label. */
  fullWidth?: boolean;
  icon?: ReactNode;
  /**
   * The icon comes first in the tree either way; 'end' reverses the row to put it behind the
   * label.
   */
  iconPosition?: 'start' | 'end';
  style?: StyleProp<ViewStyle>;
}

/** Brings the smaller buttons up to the height that a finger needs. */
const SMALL_HIT_SLOP = { top: 10, bottom: 10 };

/**
 * The caller's `style` goes to the inner box, last in its list, so it can override size and
 * variant. The other props are spread after `activeOpacity` and `hitSlop` and can replace those
 * defaults.
 */
export function Button({
  children,
  textVariant = 'cta-label-sm',
  size = 'lg',
  variant = 'primary',
  fullWidth = false,
  icon,
  iconPosition = 'end',
  disabled = false,
  style,
  pickTheme = 'BRAND',
  category,
  disabledTextColor,
  ...pressable
}: IButtonProps) {
  // The defaults are filled in by now, so the style helpers get each field they require.
  const params = { variant, size, disabled, pickTheme, category, disabledTextColor };
  const variantStyles = useThemedStyleSheet(variantStylesGenerator(params));
  const textStyle = useThemedStyleSheet(getTextStyleGenerator(params));
  // Undefined for a size that the map doesn't know; a style list skips such an entry.
  const sizeStyle = buttonSizeToStyleMap(useTheme())[size];
  const label = (
    <Typography variant={textVariant} style={textStyle}>
      {children}
    </Typography>
  );
  return (
    <CustomPressable
      activeOpacity={0.8}
      disabled={disabled}
      hitSlop={size === 'lg' ? 0 : SMALL_HIT_SLOP}
      {...pressable}
      style={fullWidth && fullWidthRow}
    >
      <View style={[sizeStyle, commonButtonStyles, fullWidth && fullWidthBox, variantStyles[variant], style]}>
        {icon ? (
          <View style={[withIcon, iconPosition === 'end' && { flexDirection: 'row-reverse' }]}>
            {icon}
            {label}
          </View>
        ) : (
          label
        )}
      </View>
    </CustomPressable>
  );
}
