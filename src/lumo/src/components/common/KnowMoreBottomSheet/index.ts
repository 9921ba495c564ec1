export { type IKnowMoreBottomSheetProps, KnowMoreBottomSheet as default } from './KnowMoreBottomSheet';
