export { VerifyMobileBottomSheet } from './VerifyMobileBottomSheet';
