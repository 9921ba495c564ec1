export { CrossIcon as default } from './CrossIcon';
