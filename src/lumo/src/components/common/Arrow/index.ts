export { Arrow as default } from './Arrow';
