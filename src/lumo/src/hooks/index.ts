export { useBottomSheetController } from './useBottomSheetController';
export { useIsKeyboardVisible } from './useIsKeyboardVisible';
export { useThemedStyleSheet } from './useThemedStyleSheet';
export { useSecondsLeft } from './useSecondsLeft';
