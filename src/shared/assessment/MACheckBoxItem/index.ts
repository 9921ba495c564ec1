export { type IMAOption, MACheckBoxItem } from './MACheckBoxItem';
