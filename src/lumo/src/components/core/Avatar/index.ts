export { Avatar as default } from './Avatar';
