/*
 * Draws a themed pressable that holds either its label or a spinner. Being disabled and being busy
 * both block presses, but only the first dims the button, and a button that is both keeps its full
 * colour. The theme supplies the sizes and colours, and the caller's style is laid over them.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography, { type ITypographyProps } from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

interface IPayButtonProps {
  /**
   * Also the accessibility label, so the button keeps its name while the spinner hides the text.
   */
  label: string;
  textVariant?: ITypographyProps['variant'];
  disabled?: boolean;
  /** A spinner takes the label's place, and presses do nothing. */
  isBusy?: boolean;
  /**
   * Called without the press event, so a handler never receives one as its first argument.
   */
  onPress: () => void;
  testID?: string;
  /**
   * Last in the list of styles, so it wins over the button's own and over the dimming.
   */
  style?: StyleProp<ViewStyle>;
}

/** The button that ends a form of a payment. */
export function PayButton({
  label,
  textVariant = 'cta-label-sm',
  disabled = false,
  isBusy = false,
  onPress,
  testID,
  style,
}: IPayButtonProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  return (
    <CustomPressable
      testID={testID}
      accessibilityLabel={label}
      aria-busy={isBusy}
      disabled={disabled || isBusy}
      style={[styles.button, disabled && !isBusy && styles.dimmed, style]}
      onPress={() => onPress()}
    >
      {isBusy ? (
        <ActivityIndicator color={WHITE} />
      ) : (
        <Typography variant={textVariant} color={WHITE}>
          {label}
        </Typography>
      )}
    </CustomPressable>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    button: {
      height: SIZE[6],
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: SIZE[2],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    dimmed: { opacity: 0.5 },
  });
