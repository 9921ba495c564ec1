export { DashedLineHorizontal, type IDashedLineHorizontalProps } from './DashedLineHorizontal';
