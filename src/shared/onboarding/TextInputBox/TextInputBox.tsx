import { useId, useState } from 'react';
import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import VariantTextInput, { type IVariantTextInputProps } from '@/lumo/src/components/core/VariantTextInput';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { generateStyles } from './TextInputBox.styles';

export interface ITextInputBoxProps extends Omit<IVariantTextInputProps, 'label' | 'error' | 'hint' | 'style'> {
  value: string;
  /** Stands in the field while it rests empty, and else on its frame. */
  placeholder: string;
  /** For the frame, where the placeholder is only an example. */
  caption?: string;
  /** Stands before what is typed. */
  prefix?: string;
  /** What is wrong with the text, under the field. */
  errorMessage?: string;
}

/** A framed field that names itself. */
export function TextInputBox({
  value,
  placeholder,
  caption = placeholder,
  placeholderTextColor,
  prefix,
  errorMessage,
  accessibilityLabel = placeholder,
  onFocus,
  onBlur,
  ...input
}: ITextInputBoxProps) {
  const [isFocused, setIsFocused] = useState(false);
  const styles = useThemedStyleSheet(generateStyles, { hasError: !!errorMessage, hasPrefix: !!prefix });
  const { COLOR } = useTheme().DLS;
  const errorId = useId();
  const isResting = !isFocused && !value;
  // Phones have no such attributes and tell the accessibility hint.
  const forBrowsers = { 'aria-invalid': !!errorMessage, 'aria-describedby': errorMessage ? errorId : undefined };
  return (
    <View>
      <View style={styles.box}>
        <VariantTextInput
          variant="subheading-regular"
          {...forBrowsers}
          {...input}
          value={value}
          placeholder={isResting ? placeholder : ''}
          placeholderTextColor={placeholderTextColor || COLOR.TEXT.SECONDARY_TEXT}
          accessibilityLabel={accessibilityLabel}
          accessibilityHint={errorMessage}
          style={styles.input}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
        />
        {!isResting && (
          <Typography variant="x-small" aria-hidden style={styles.label}>
            {caption}
          </Typography>
        )}
        {!!prefix && (
          <Typography variant="subheading-regular" style={styles.prefix}>
            {prefix}
          </Typography>
        )}
      </View>
      {!!errorMessage && (
        <Typography id={errorId} accessibilityLiveRegion="polite" variant="tag-regular" style={styles.error}>
          {errorMessage}
        </Typography>
      )}
    </View>
  );
}
