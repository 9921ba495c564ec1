export { StringComponent as default } from './StringComponent';
