export { CheckBox as default, type ICheckBoxProps } from './CheckBox';
