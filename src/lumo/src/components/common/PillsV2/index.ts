export { Pills as PillsV2 } from './Pills';
