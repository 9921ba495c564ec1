export { CheckBox, type ICheckBoxProps } from './CheckBox';
