import ThemedTextInput, { type IThemedTextInputProps } from '../../common/ThemedTextInput';

export interface IVariantTextInputProps extends IThemedTextInputProps {
  /** The same as `ref`. */
  inputRef?: IThemedTextInputProps['ref'];
}

/** A text input without a frame, for fields that draw their own. */
export function VariantTextInput({ inputRef, ref = inputRef, style, ...rest }: IVariantTextInputProps) {
  return <ThemedTextInput {...rest} ref={ref} style={[{ borderWidth: 0 }, style]} />;
}
