export { type IPillBottomSheetProps, type ISheetOption, PillBottomSheet } from './PillBottomSheet';
export { Pills as default, type IPillOption, type IPillsProps } from './Pills';
export { pillsStyles } from './Pills.styles';
