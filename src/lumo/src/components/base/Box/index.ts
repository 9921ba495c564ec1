export { Box as default, type IBoxProps } from './Box';
