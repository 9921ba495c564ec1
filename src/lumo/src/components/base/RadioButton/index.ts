export { type IRadioGroupProps, type IRadioItemProps, RadioButton as default } from './RadioButton';
