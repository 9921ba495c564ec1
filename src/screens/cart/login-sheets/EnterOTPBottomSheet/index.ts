export { EnterOTPBottomSheet, type IEnterOTPBottomSheetProps } from './EnterOTPBottomSheet';
