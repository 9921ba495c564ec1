export { HowWeCompare as default } from './HowWeCompare';
