export { AddNewUpi, type IAddNewUpiProps } from './AddNewUpi';
export { type ILazyPayOTPBottomSheetProps, LazyPayOTPBottomSheet, otpScreenTexts } from './LazyPayOTPBottomSheet';
export { type ISimplePayModalProps, payInThreeTexts, SimplePayModal } from './SimplePayModal';
export { type ILazyPayActions, useLazyPayLinking, useLazyPayOTPEvent } from './useLazyPayLinking';
