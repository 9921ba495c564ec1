export { Avatar as default, type IAvatarProps } from './Avatar';
