export { type IThemedTextInputProps, ThemedTextInput as default } from './ThemedTextInput';
