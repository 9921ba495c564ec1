/*
 * Connects one text input to the question form. The controller registers the field with its rules,
 * supplies the current value and takes back changes and blurs, while its error message goes to the
 * input.
 */
import { type Control, useController, type UseControllerProps } from 'react-hook-form';
import { View } from 'react-native';

import ThemedTextInput, { type IThemedTextInputProps } from '@/lumo/src/components/common/ThemedTextInput';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';
import type { QuestionFormValues } from '@/stores/reviews';

interface IFormFieldProps {
  state: {
    control: Control<QuestionFormValues>;
    name: keyof QuestionFormValues;
    rules?: UseControllerProps<QuestionFormValues>['rules'];
    label?: string;
  };
  /**
   * Limited to looks and keyboard settings, so a caller cannot replace the value or the handlers
   * that tie the input to the form.
   */
  textFieldConfig?: Pick<
    IThemedTextInputProps,
    'placeholder' | 'style' | 'numberOfLines' | 'multiline' | 'keyboardType' | 'autoCapitalize'
  >;
}

export function FormField({ state: { control, name, rules, label = '' }, textFieldConfig }: IFormFieldProps) {
  const { SIZE } = useTheme().DLS;
  // An empty required field has an error without a text, so it makes the form invalid but gives
  // the input no message to show.
  const { field, fieldState } = useController({ control, name, rules });
  return (
    <View>
      <Typography variant="body-base-bold" style={{ marginBottom: SIZE[0.5] }}>
        {label}
      </Typography>
      <ThemedTextInput
        {...textFieldConfig}
        accessibilityLabel={label}
        testID={`${label}Input`}
        underlineColorAndroid="transparent"
        value={field.value}
        onChangeText={field.onChange}
        onBlur={field.onBlur}
        error={fieldState.error?.message}
      />
    </View>
  );
}
