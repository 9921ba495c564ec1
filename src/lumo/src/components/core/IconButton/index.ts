export { IconButton as default } from './IconButton';
