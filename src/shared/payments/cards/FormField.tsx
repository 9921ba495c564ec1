/*
 * Binds one text input to one value of a card form and shows beneath it what is missing or wrong.
 * Typed text is formatted by the kind of field, stored in the form, and flows back into the input
 * from there. Focus and the closing keyboard decide when a missing value may be mentioned, while
 * an error from the caller waits for neither.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { type Control, useController } from 'react-hook-form';
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import { type CardFieldKey, EXPIRY_KEY, type ICardEntry, onCardNumberTextChange, onSetExpiryText } from './cardEntry';

/**
 * The CVV and the name have no formatter and reach the form as typed.
 */
const FIELDS: Readonly<Record<CardFieldKey, { whenEmpty: string; format?: (typed: string) => string }>> = {
  cardNumber: { whenEmpty: 'Enter card number', format: onCardNumberTextChange },
  expiryDate: { whenEmpty: 'Enter card expiry', format: onSetExpiryText },
  cvv: { whenEmpty: 'Enter CVV' },
  name: { whenEmpty: 'Enter name as per card' },
};

export interface IFormFieldProps {
  state: {
    control: Control<ICardEntry>;
    name: CardFieldKey;
    label?: string;
    /** What the form finds wrong with the value. */
    error?: string;
    /** Under the empty field, in the place of the message that asks for a value. */
    hint?: string;
  };
  /**
   * Spread after the defaults, so it can replace the accessibility label or the placeholder
   * colour. `secureTextEntry` has no effect here, since `isSecureInput` is applied after it.
   */
  textFieldConfig?: Omit<TextInputProps, 'value' | 'onChangeText' | 'onFocus' | 'style'> & { isSecureInput?: boolean };
  /**
   * Gets the formatted value, once the form has it.
   */
  actions?: { onEdit?: (value: string) => void };
  inputContainerStyles?: StyleProp<ViewStyle>;
  /** At the end of the input's row. */
  children?: ReactNode;
}

/** A field of a card. It asks for a missing value only once the keyboard has closed. */
export function FormField({ state, textFieldConfig, actions, inputContainerStyles, children }: IFormFieldProps) {
  const { control, name, label, error, hint } = state;
  const { isSecureInput = false, maxLength = 100, ...input } = textFieldConfig ?? {};
  const styles = useThemedStyleSheet(generateStyles);
  const { ERROR, TEXT } = useTheme().DLS.COLOR;
  const { field } = useController({ control, name });
  // True at first, so that a fresh field doesn't complain before the customer has done anything.
  const [isActive, setIsActive] = useState(true);
  // A value that the form has cleared, after a payment, isn't missing.
  const [hasTyped, setHasTyped] = useState(false);

  useEffect(() => {
    // The event belongs to no single field: when the keyboard closes after one of them, the other
    // mounted fields become inactive too, and untouched empty ones then ask for their value.
    const closing = Keyboard.addListener('keyboardDidHide', () => setIsActive(false));
    return () => closing.remove();
  }, []);

  function edit(typed: string): void {
    // Falls back only where there is no formatter. A formatted value of '' is kept as it is.
    const value = FIELDS[name].format?.(typed) ?? typed;
    // Only typing passes through here. If the customer deletes "123" by hand, this turns false and
    // the message may return; if the form sets the value to '', it stays true and the field keeps
    // quiet.
    setHasTyped(typed !== '');
    field.onChange(value);
    actions?.onEdit?.(value);
  }

  const isMissing = !field.value && !hasTyped && !isActive && !hint;
  // The request for a value goes before an error from the form, so the two never show together.
  const message = isMissing ? FIELDS[name].whenEmpty : error;
  return (
    <View style={[styles.field, inputContainerStyles]}>
      {!!label && (
        <Typography
          variant="subheading-regular"
          color={name === EXPIRY_KEY && error ? ERROR[500] : TEXT.SECONDARY_TEXT}
          numberOfLines={1}
        >
          {label}
        </Typography>
      )}
      <View style={[styles.row, !!message && styles.faulty]}>
        <TextInput
          accessibilityLabel={label}
          allowFontScaling={false}
          autoCorrect={false}
          placeholderTextColor={TEXT.SECONDARY_TEXT}
          {...input}
          secureTextEntry={isSecureInput}
          maxLength={maxLength}
          value={field.value}
          style={styles.input}
          onChangeText={edit}
          onFocus={() => setIsActive(true)}
        />
        {children}
      </View>
      {!!hint && !field.value && (
        <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
          {hint}
        </Typography>
      )}
      {!!message && (
        <Typography variant="x-small" role="alert" color={ERROR[500]}>
          {message}
        </Typography>
      )}
    </View>
  );
}

function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE, TYPOGRAPHY } }: ITheme) {
  // The input is a plain `TextInput`, so it takes its font from the variant by hand to match the
  // texts around it.
  const { fontFamily, fontSize } = TYPOGRAPHY.VARIANTS['body-base-regular'];
  return StyleSheet.create({
    field: { gap: SIZE[0.5] },
    row: {
      height: SIZE[6],
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      paddingHorizontal: SIZE[1.5],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: COLOR.NEUTRALS.TEXT_FIELD_STROKE,
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    faulty: { borderColor: COLOR.ERROR[500] },
    input: {
      flex: 1,
      minWidth: 0,
      alignSelf: 'stretch',
      padding: 0,
      outlineWidth: 0,
      outlineStyle: 'solid',
      fontFamily,
      fontSize,
      color: COLOR.TEXT.PRIMARY_TEXT,
    },
  });
}
