export { AreYouSureBottomSheet, type IAreYouSureBottomSheetProps } from './AreYouSureBottomSheet';
