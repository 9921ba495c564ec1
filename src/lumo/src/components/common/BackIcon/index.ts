export { BackIcon as default } from './BackIcon';
