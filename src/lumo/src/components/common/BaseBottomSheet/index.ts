export { BaseBottomSheet as default, BottomSheetContent } from './BaseBottomSheet';
