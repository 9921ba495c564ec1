export { useBottomSheetController } from './useBottomSheetController';
export { useIsInSight } from './useIsInSight';
export { useIsKeyboardVisible } from './useIsKeyboardVisible';
export { useOncePerOpening } from './useOncePerOpening';
export { useSecondsLeft } from './useSecondsLeft';
export { useSteadyActions } from './useSteadyActions';
export { useSteadyRecord } from './useSteadyRecord';
export { useThemedStyleSheet } from './useThemedStyleSheet';
