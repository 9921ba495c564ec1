export { type IRadioButtonProps, RadioButton as default } from './RadioButton';
