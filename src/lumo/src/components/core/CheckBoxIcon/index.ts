export { CheckBoxIcon as default } from './CheckBoxIcon';
