import ThemedTextInput, { type IThemedTextInputProps } from '../../common/ThemedTextInput';

export interface ICustomTextInputProps extends Pick<
  IThemedTextInputProps,
  'keyboardType' | 'onChangeText' | 'placeholder'
> {
  customStyles?: IThemedTextInputProps['style'];
}

/** A single line of text that keeps itself and reports each change. Its placeholder is its name. */
export function CustomTextInput({ placeholder, customStyles, ...rest }: ICustomTextInputProps) {
  return <ThemedTextInput {...rest} placeholder={placeholder} accessibilityLabel={placeholder} style={customStyles} />;
}
