export { ColorPicker, type IColorPickerProps } from './ColorPicker';
