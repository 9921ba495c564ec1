import { isValidElement, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import CustomPressable from '../../common/CustomPressable';
import Typography, { type ITypographyProps } from '../../common/Typography';
import { generateStyles, type IButtonLook } from './Button.styles';

export interface IButtonProps {
  /** A text, or a view such as a spinner. */
  label?: ReactNode;
  config?: IButtonLook & {
    /** Text style of the label. */
    variant?: ITypographyProps['variant'];
    /** Takes no presses, and looks the same. */
    isDisabled?: boolean;
    textStyles?: StyleProp<TextStyle>;
    buttonStyles?: StyleProp<ViewStyle>;
  };
  actions?: { onButtonClicked?: () => void };
}

/** Brings a button with little padding up to the height that a finger needs. */
const HIT_SLOP = { top: 6, bottom: 6 };

/** A button that looks as its configuration says. */
export function Button({ label = 'Click Me!', config = {}, actions }: IButtonProps) {
  const { variant = 'cta-label-lg', isDisabled = false, textStyles, buttonStyles, ...look } = config;
  const styles = useThemedStyleSheet(generateStyles, look);
  return (
    <CustomPressable
      accessibilityRole="button"
      disabled={isDisabled}
      hitSlop={HIT_SLOP}
      style={[styles.button, buttonStyles]}
      onPress={() => actions?.onButtonClicked?.()}
    >
      {isValidElement(label) ? (
        label
      ) : (
        <Typography variant={variant} style={[styles.label, textStyles]}>
          {label}
        </Typography>
      )}
    </CustomPressable>
  );
}
