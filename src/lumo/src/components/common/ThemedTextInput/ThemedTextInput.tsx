import { type ComponentProps, useId, useState } from 'react';
import { TextInput } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import Typography, { type ITypographyProps } from '../Typography';
import { generateStyles } from './ThemedTextInput.styles';

export interface IThemedTextInputProps extends ComponentProps<typeof TextInput> {
  variant?: ITypographyProps['variant'];
  /** Stands above the input. */
  label?: string;
  /** What is wrong with the text, under the input. */
  error?: string;
  /** What to type; an error takes its place. */
  hint?: string;
}

/** A text field of a form. Screen readers tell label, error and hint with it. */
export function ThemedTextInput({
  variant = 'subheading-regular',
  label,
  error,
  hint,
  style,
  editable = true,
  multiline = false,
  numberOfLines = 1,
  onFocus,
  onBlur,
  ...rest
}: IThemedTextInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const { COLOR } = useTheme().DLS;
  const styles = useThemedStyleSheet(generateStyles, {
    variant,
    isFocused,
    isDisabled: !editable,
    hasError: !!error,
    lines: multiline ? numberOfLines : 1,
  });
  const noteId = useId();
  const note = error || hint;
  // Phones have no such attributes and tell the accessibility hint.
  const forBrowsers = { 'aria-invalid': !!error, 'aria-describedby': note ? noteId : undefined };
  return (
    <>
      {!!label && (
        <Typography variant="tag-regular" style={styles.label}>
          {label}
        </Typography>
      )}
      <TextInput
        accessibilityLabel={label}
        accessibilityHint={note}
        allowFontScaling={false}
        placeholderTextColor={COLOR.TEXT.SECONDARY_TEXT}
        {...forBrowsers}
        {...rest}
        editable={editable}
        multiline={multiline}
        numberOfLines={numberOfLines}
        style={[styles.input, style]}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
      />
      {!!note && (
        <Typography id={noteId} accessibilityLiveRegion="polite" variant="tag-regular" style={styles.note}>
          {note}
        </Typography>
      )}
    </>
  );
}
