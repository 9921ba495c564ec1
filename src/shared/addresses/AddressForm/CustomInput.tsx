import { useController, type UseControllerProps } from 'react-hook-form';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import ThemedTextInput, { type IThemedTextInputProps } from '@/lumo/src/components/common/ThemedTextInput';

import type { IFormValues } from './types';

interface ICustomInputProps
  extends Pick<UseControllerProps<IFormValues>, 'control' | 'name' | 'rules'>, Omit<IThemedTextInputProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** A labelled text field that is bound to the form. */
export function CustomInput({ control, name, rules, style, onChangeText, ...input }: ICustomInputProps) {
  const { field, fieldState } = useController({ control, name, rules });
  return (
    <View style={style}>
      <ThemedTextInput
        {...input}
        value={field.value ?? ''}
        error={fieldState.error?.message}
        onChangeText={(text) => {
          field.onChange(text);
          onChangeText?.(text);
        }}
      />
    </View>
  );
}
