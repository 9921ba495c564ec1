export { CheckBoxList as default, type ICheckBoxListProps } from './CheckBoxList';
export { type ICheckBoxOption } from './selection';
