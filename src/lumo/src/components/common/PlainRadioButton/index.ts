export { PlainRadioButton as default } from './PlainRadioButton';
