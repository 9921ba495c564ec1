export { type IStringComponentProps, StringComponent } from './StringComponent';
