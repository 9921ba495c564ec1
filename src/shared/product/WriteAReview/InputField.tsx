/*
 * One labelled text field of the review form. The outer component draws the label, and the inner
 * one ties the input to the form through the `control` it is given. Typing, leaving the field and
 * its error all pass through that control, so no text is held here.
 */
import { type Control, useController, type UseControllerProps } from 'react-hook-form';
import { type KeyboardTypeOptions, View } from 'react-native';

import ThemedTextInput from '@/lumo/src/components/common/ThemedTextInput';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';
import type { ReviewFormValues } from '@/stores/reviews';

/**
 * The rating is left out because the stars keep it outside the form.
 */
export type ReviewTexts = Omit<ReviewFormValues, 'rating'>;

export interface IInputFieldProps {
  label: string;
  control: Control<ReviewTexts>;
  name: keyof ReviewTexts;
  placeHolder: string;
  multiLine?: boolean;
  /**
   * Borrowed from the form library, so the rules are checked against the same values as the
   * control.
   */
  rules: UseControllerProps<ReviewTexts>['rules'];
  keyboardType?: KeyboardTypeOptions;
}

function CustomInput({
  label,
  control,
  name,
  placeHolder,
  multiLine = false,
  rules,
  keyboardType = 'default',
}: IInputFieldProps) {
  // Registers the field under its name with its rules. The control must come from the form that is
  // submitted, or the text wouldn't be part of it.
  const { field, fieldState } = useController({ control, name, rules });
  return (
    <ThemedTextInput
      accessibilityLabel={label}
      value={field.value}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
      error={fieldState.error?.message}
      placeholder={placeHolder}
      keyboardType={keyboardType}
      autoCapitalize="none"
      multiline={multiLine}
      numberOfLines={multiLine ? 5 : 1}
    />
  );
}

/**
 * The visible label is a separate text, so CustomInput gives the same words to the input for
 * screen readers.
 */
export function InputField(props: IInputFieldProps) {
  const { SIZE } = useTheme().DLS;
  return (
    <View>
      <Typography variant="body-base-bold" style={{ marginBottom: SIZE[0.5] }}>
        {props.label}
      </Typography>
      <CustomInput {...props} />
    </View>
  );
}
