export { CheckBoxIcon as default, type ICheckBoxIconProps } from './CheckBoxIcon';
