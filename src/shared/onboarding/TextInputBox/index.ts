export { type ITextInputBoxProps, TextInputBox } from './TextInputBox';
