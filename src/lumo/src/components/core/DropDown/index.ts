export { DropDown as default, type IDropDownProps } from './DropDown';
