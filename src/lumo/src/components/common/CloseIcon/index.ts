export { type ICloseIconProps, CloseIcon as default } from './CloseIcon';
