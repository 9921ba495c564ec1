export { type IITEM, type IPillsProps, Pills as PillsV2 } from './Pills';
