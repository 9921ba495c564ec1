export { Box as default } from './Box';
