export { CustomTextInput as default, type ICustomTextInputProps } from './CustomTextInput';
