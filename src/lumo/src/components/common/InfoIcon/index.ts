export { InfoIcon as default } from './InfoIcon';
