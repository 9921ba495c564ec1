export { type IPillProps, Pill as default } from './Pill';
