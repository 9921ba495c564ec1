export { AskForConfirmation, type IAreYouSureBottomSheetProps } from './AskForConfirmation';
