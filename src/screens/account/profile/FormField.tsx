import {
  type Control,
  type FieldPathByValue,
  type FieldValues,
  useController,
  type UseControllerProps,
} from 'react-hook-form';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import ThemedTextInput, { type IThemedTextInputProps } from '@/lumo/src/components/common/ThemedTextInput';
import { useTheme } from '@/lumo/src/theme';

export interface IFormFieldProps<Values extends FieldValues, Name extends FieldPathByValue<Values, string>> {
  state: {
    control: Control<Values>;
    name: Name;
    rules?: UseControllerProps<Values, Name>['rules'];
    label?: string;
    /** The form decides which of its errors the customer reads. */
    error?: { message?: string };
    containerStyle?: StyleProp<ViewStyle>;
    test?: Pick<IThemedTextInputProps, 'testID' | 'accessible' | 'accessibilityLabel'>;
  };
  textFieldConfig?: Omit<IThemedTextInputProps, 'value' | 'onChangeText' | 'onBlur' | 'style' | 'label' | 'error'> & {
    textInputStyle?: StyleProp<TextStyle>;
    paddingBottom?: number;
    /** Comes back with every change. */
    type?: string;
  };
  actions?: { handleOnSubmitDetail?: (change: Readonly<Record<string, string>>, type: string) => void };
}

/** A labelled text field that keeps its text in a form. */
export function FormField<Values extends FieldValues, Name extends FieldPathByValue<Values, string>>({
  state: { control, name, rules, label, error, containerStyle, test },
  textFieldConfig: { textInputStyle, paddingBottom, type = '', ...input } = {},
  actions,
}: IFormFieldProps<Values, Name>) {
  const { COLOR, SIZE } = useTheme().DLS;
  const {
    field: { ref, value, onChange, onBlur },
  } = useController({ control, name, rules });

  function handleChanges(text: string) {
    onChange(text);
    actions?.handleOnSubmitDetail?.({ [name]: text }, type);
  }

  return (
    <View style={[{ paddingBottom: paddingBottom || SIZE[2] }, containerStyle]}>
      <ThemedTextInput
        placeholderTextColor={COLOR.TEXT.DISABLED_TEXT}
        underlineColorAndroid="transparent"
        {...input}
        {...test}
        ref={ref}
        label={label}
        error={error?.message}
        value={value ?? ''}
        style={textInputStyle}
        onChangeText={handleChanges}
        onBlur={onBlur}
      />
    </View>
  );
}
