import { pick } from 'es-toolkit';
import { useState } from 'react';
import { useShallow } from 'zustand/react/shallow';

import * as sheetOperations from './sheetOperations';
import { useATCBottomSheetStore } from './useATCBottomSheetStore';

const { getState: store } = useATCBottomSheetStore;

const FIELDS = [
  'showAtcBottomSheet',
  'bottomSheetProducts',
  'atcProductImage',
  'hideGoToCartButton',
  'atcBottomSheetSource',
  'isProductOutOfStock',
  'baseProductUrlKey',
] as const;

const NO_PREVIEW: { urlKey?: string; source?: string } = {};

/** The suggestion sheet and all that can be done with it. Whoever only opens it calls the operation itself. */
export function useATCBottomSheet() {
  const sheet = useATCBottomSheetStore(useShallow((all) => pick(all, FIELDS)));
  const [miniProductBSData, setPreview] = useState(NO_PREVIEW);

  const state = { ...sheet, miniProductBSData, showMiniProductBS: !!miniProductBSData.urlKey };
  const actions = {
    ...sheetOperations,
    handleSetAtcProductImage: store().setAtcProductImage,
    handleSetAtcBottomSheetSource: store().setAtcBottomSheetSource,
    handleSetBottomSheetProducts: store().setBottomSheetProducts,
    handleProductClick: (urlKey?: string) => {
      if (urlKey) setPreview({ urlKey, source: store().atcBottomSheetSource });
    },
    handleMiniProductBSClose: () => setPreview(NO_PREVIEW),
  };
  return [state, actions] as const;
}
