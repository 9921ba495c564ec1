export { RadioButton as default } from './RadioButton';
