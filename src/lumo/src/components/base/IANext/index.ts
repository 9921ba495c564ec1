export { IANext as default, type IANextProps } from './IANext';
