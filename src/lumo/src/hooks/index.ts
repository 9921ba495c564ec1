export { useBottomSheetController } from './useBottomSheetController';
export { useIsKeyboardVisible } from './useIsKeyboardVisible';
export { useOncePerOpening } from './useOncePerOpening';
export { useThemedStyleSheet } from './useThemedStyleSheet';
export { useSecondsLeft } from './useSecondsLeft';
