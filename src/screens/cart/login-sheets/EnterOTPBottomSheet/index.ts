export { EnterOTPBottomSheet } from './EnterOTPBottomSheet';
