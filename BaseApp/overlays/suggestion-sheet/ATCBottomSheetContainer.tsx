/*
 * Connects the suggestion store with the sheet that shows its products. State and operations come
 * from one hook and are renamed here to the props of ProductsBottomSheetOnAtc, and an analytics
 * event records that the sheet was seen.
 */
import { useEffect } from 'react';

import { useATCBottomSheet } from '@/stores/suggestions';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { ProductsBottomSheetOnAtc } from './ProductsBottomSheetOnAtc';

/** The suggestion sheet, over whichever screen is open. */
export function ATCBottomSheetContainer() {
  const [sheet, operations] = useATCBottomSheet();
  const { showAtcBottomSheet: showModal, atcBottomSheetSource: source, baseProductUrlKey } = sheet;

  // Waits until the sheet is shown and both source and product are known. Other renders send
  // nothing, but another product or source while it is open counts as seen again, as does
  // reopening it.
  useEffect(() => {
    if (!showModal || !source || !baseProductUrlKey) return;
    analytics.trigger(EVENT_MAP.ATC_BOTTOM_SHEET_SEEN, { Source: source, 'Product ID': baseProductUrlKey });
  }, [showModal, source, baseProductUrlKey]);

  return (
    <ProductsBottomSheetOnAtc
      state={{
        ...sheet.bottomSheetProducts,
        showModal,
        productImage: sheet.atcProductImage,
        isProductOutOfStock: sheet.isProductOutOfStock,
        miniProductBSData: sheet.miniProductBSData,
        showMiniProductBS: sheet.showMiniProductBS,
      }}
      actions={{
        onAddToCart: operations.handleAddToCartBottomSheet,
        closeBottomSheet: operations.handleAtcBottomSheetClose,
        onProductCardClick: operations.handleProductClick,
        onGoToCartClick: operations.onGoToCartClick,
        handleMiniProductBSClose: operations.handleMiniProductBSClose,
      }}
    />
  );
}
