export { DashedChip as default, type IDashedChipProps } from './DashedChip';
