/*
 * Draws one button of the buy bar, filled or outlined, with a spinner in place of its label while
 * busy. A single flag picks the text and box styles together, so the label and the spinner share a
 * colour. Buttons in a row share its width equally, and a label may wrap to two lines.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IButtonContent {
  label: string;
  /** A spinner takes the label's place. */
  isBusy?: boolean;
}

interface IButtonStyles {
  primaryText: { color: string };
  primaryButton: StyleProp<ViewStyle>;
  secondaryText: { color: string };
  secondaryButton: StyleProp<ViewStyle>;
}

/**
 * `isPrimary` means the outlined look: BarButton passes `isOutlined` here, so true gives text in
 * the primary colour on a background colour, and false gives white text on a filled button.
 * Without styles both results are undefined.
 */
export const getButtonStyle = (isPrimary: boolean, styles?: IButtonStyles) =>
  isPrimary
    ? { textStyle: styles?.primaryText, buttonStyle: styles?.primaryButton }
    : { textStyle: styles?.secondaryText, buttonStyle: styles?.secondaryButton };

interface IBarButtonProps extends IButtonContent {
  /** The back end calls the outlined look "PRIMARY". */
  isOutlined?: boolean;
  onPress: () => void;
  testID?: string;
  labelTestID?: string;
}

export function BarButton(props: IBarButtonProps) {
  // `onPress` and `testID` travel on in `pressable`, while the props named here are kept from it.
  const { label, isBusy = false, isOutlined = false, labelTestID, ...pressable } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const { textStyle, buttonStyle } = getButtonStyle(isOutlined, styles);
  // The accessibility label stays when the spinner replaces the text, so a busy button can still
  // be found by its name.
  return (
    <CustomPressable
      {...pressable}
      accessibilityLabel={label}
      aria-busy={isBusy}
      // It still takes presses, and isn't dimmed.
      activeOpacity={isBusy ? 1 : undefined}
      style={[styles.button, buttonStyle]}
    >
      {isBusy ? (
        <ActivityIndicator color={textStyle?.color} />
      ) : (
        <Typography variant="cta-label-lg" numberOfLines={2} style={[styles.label, textStyle]} testID={labelTestID}>
          {label}
        </Typography>
      )}
    </CustomPressable>
  );
}

/**
 * Both looks share the border, so an outlined button and a filled one have the same size.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    button: {
      flex: 1,
      minHeight: SIZE[6],
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: SIZE[1],
      borderWidth: STROKE[2],
      borderColor: COLOR.PRIMARY[500],
      borderRadius: BORDER_RADIUS[1],
    },
    label: { textAlign: 'center' },
    primaryButton: { backgroundColor: COLOR.BACKGROUND[500] },
    primaryText: { color: COLOR.PRIMARY[500] },
    secondaryButton: { backgroundColor: COLOR.PRIMARY[500] },
    secondaryText: { color: COLOR.NEUTRALS.WHITE },
  });
