export { SvgComponent } from './SvgComponent';
