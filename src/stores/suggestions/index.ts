export { SUGGESTION_OCCASIONS } from './occasions';
export { type AtcSheetProducts, type AtcSuggestionProduct, suggestions } from './shape';
export { openBottomSheetThroughFetchingWithSuggestionsApi } from './sheetOperations';
export { useATCBottomSheet } from './useATCBottomSheet';
export { startSuggestions, useATCBottomSheetStore } from './useATCBottomSheetStore';
