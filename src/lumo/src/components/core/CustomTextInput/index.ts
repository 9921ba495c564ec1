export { CustomTextInput as default } from './CustomTextInput';
