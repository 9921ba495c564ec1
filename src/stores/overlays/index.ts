export { GENERIC_BOTTOM_SHEET_TYPES, type GenericBottomSheetType } from './genericBottomSheetTypes';
export { CtaIdentifier, CtaVariants } from './sheetButtons';
export { startOverlays } from './startOverlays';
export { useAnimationOverlayStore } from './useAnimationOverlayStore';
export { useAppRatingModalStore } from './useAppRatingModalStore';
export { useBottomIslandStore } from './useBottomIslandStore';
export { useBottomSheetModalNudgeStore } from './useBottomSheetModalNudgeStore';
export { elementsOfFlow, type IFocusElement, useFocusNudgeStore } from './useFocusNudgeStore';
export { useGenericBottomSheetStore } from './useGenericBottomSheetStore';
