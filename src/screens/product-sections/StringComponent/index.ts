export { type IStringComponentProps, StringComponent as default } from './StringComponent';
