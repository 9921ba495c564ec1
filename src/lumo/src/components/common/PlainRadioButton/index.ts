export { type IPlainRadioButtonProps, PlainRadioButton as default } from './PlainRadioButton';
