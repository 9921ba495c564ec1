export { AddNewUpi } from './AddNewUpi';
export { LazyPayOTPBottomSheet } from './LazyPayOTPBottomSheet';
export { SimplePayModal } from './SimplePayModal';
export { useLazyPayLinking, useLazyPayOTPEvent } from './useLazyPayLinking';
