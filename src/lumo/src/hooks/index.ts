export { useBottomSheetController } from './useBottomSheetController';
export { useIsInSight } from './useIsInSight';
export { useIsKeyboardVisible } from './useIsKeyboardVisible';
export { useOncePerOpening } from './useOncePerOpening';
export { useThemedStyleSheet } from './useThemedStyleSheet';
export { useSecondsLeft } from './useSecondsLeft';
