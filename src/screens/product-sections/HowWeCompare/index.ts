export { type IHowWeCompareProps, HowWeCompare as default } from './HowWeCompare';
