export { SvgComponent as default } from './SvgComponent';
