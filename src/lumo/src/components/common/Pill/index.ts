export { Pill as default } from './Pill';
