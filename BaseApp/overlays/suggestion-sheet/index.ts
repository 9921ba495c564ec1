export { ATCBottomSheetContainer } from './ATCBottomSheetContainer';
