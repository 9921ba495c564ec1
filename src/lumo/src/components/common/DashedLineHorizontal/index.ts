export { DashedLineHorizontal } from './DashedLineHorizontal';
