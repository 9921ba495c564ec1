export { BottomSheetNudgeContainer } from './BottomSheetNudgeContainer';
