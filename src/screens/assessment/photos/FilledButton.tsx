/*
 * A pressable button that swaps its label for a spinner while busy. Being busy also disables it,
 * so a second press can't start the same work again, and the disabled fill takes precedence over
 * the other colours.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';

import CustomPressable, { type ICustomPressableProps } from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

interface IFilledButtonProps extends ICustomPressableProps {
  label?: string;
  /** The fill of a button that isn't the main one. */
  plainColor?: string;
  isBusy?: boolean;
}

/**
 * The remaining props are spread last, so a caller's own accessibilityLabel or aria-busy replaces
 * the one set here.
 */
export function FilledButton({ label, plainColor, isBusy = false, disabled, style, ...pressable }: IFilledButtonProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BACKGROUND, NEUTRALS, PRIMARY, TEXT } = useTheme().DLS.COLOR;
  const isDisabled = disabled || isBusy;
  // A disabled button gets BACKGROUND[400] even if plainColor is given; the label colour still
  // follows plainColor alone.
  const backgroundColor = isDisabled ? BACKGROUND[400] : (plainColor ?? PRIMARY[500]);
  return (
    <CustomPressable
      accessibilityLabel={label}
      aria-busy={isBusy}
      disabled={isDisabled}
      style={[styles.button, { backgroundColor }, style]}
      {...pressable}
    >
      {isBusy ? (
        <ActivityIndicator color={PRIMARY[500]} />
      ) : (
        <Typography variant="cta-label-sm" color={plainColor ? TEXT.BRAND_TEXT : NEUTRALS.WHITE}>
          {label}
        </Typography>
      )}
    </CustomPressable>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({
    button: { minHeight: SIZE[6], alignItems: 'center', justifyContent: 'center', borderRadius: BORDER_RADIUS[1] },
  });
