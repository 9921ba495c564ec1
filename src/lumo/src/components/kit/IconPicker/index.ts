export { IconPicker, type IIconPickerProps } from './IconPicker';
