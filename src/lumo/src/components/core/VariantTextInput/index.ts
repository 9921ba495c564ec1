export { type IVariantTextInputProps, VariantTextInput as default } from './VariantTextInput';
