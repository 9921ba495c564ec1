export { type IVerifyMobileBottomSheetProps, VerifyMobileBottomSheet } from './VerifyMobileBottomSheet';
