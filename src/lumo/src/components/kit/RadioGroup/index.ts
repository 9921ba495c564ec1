export { type IRadioButtonProps, RadioButton } from './RadioButton';
export { type IRadioGroupProps, RadioGroup } from './RadioGroup';
