export { type IPillBottomSheetProps, type ISheetOption, PillBottomSheet } from './PillBottomSheet';
export { Pills as default } from './Pills';
export { pillsStyles } from './Pills.styles';
