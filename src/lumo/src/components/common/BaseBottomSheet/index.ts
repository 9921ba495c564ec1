export { BaseBottomSheet as default, BottomSheetContent, type IBaseBottomSheetProps } from './BaseBottomSheet';
