/*
 * Shows a product preview in a bottom sheet, or a skeleton while the product loads. The sheet
 * keeps no state of its own: the caller decides whether it is visible, and the back button and a
 * press on the backdrop merely ask the caller to close it.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import { useTheme } from '@/lumo/src/theme';

import Description from '../Description';
import { type IPreviewedProduct, ProductPreview } from './ProductPreview';
import { ProductPreviewShell } from './ProductPreviewShell';

export interface IProductPreviewBottomSheetProps {
  productData?: IPreviewedProduct;
  showProductPreview: boolean;
  productLoading?: boolean;
  /** The tabs' texts, for a product without a `description`. */
  productDetailsSummary?: string;
  howToUseSummary?: string;
  actions?: {
    onCloseProductPreview?: () => void;
    /**
     * Gets the product on show, so the caller needn't look it up.
     */
    onAllDetailsClick?: (product: IPreviewedProduct) => void;
    /** Called when this view goes away. */
    forceCloseProductPreview?: () => void;
  };
}

export function ProductPreviewBottomSheet({
  productData = {},
  showProductPreview,
  productLoading,
  productDetailsSummary,
  howToUseSummary,
  actions = {},
}: IProductPreviewBottomSheetProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  // Reads the actions of the latest render, not those the view was mounted with.
  const forceClose = useEffectEvent(() => actions.forceCloseProductPreview?.());
  // The outer arrow does nothing on mount but return the cleanup.
  useEffect(() => () => forceClose(), []);

  const close = () => actions.onCloseProductPreview?.();
  // A description replaces both summaries as a whole; the two sources aren't mixed. In the
  // fallback the details tab stays even without a text, as its title makes the object non-empty,
  // while usage without a text gets no tab.
  const tabs = productData.description ?? {
    details: { title: 'Details', text: productDetailsSummary },
    usage: { title: 'How to Use ?', text: howToUseSummary },
  };
  return (
    <BaseBottomSheet
      visible={showProductPreview}
      backgroundColor={COLOR.NEUTRALS.WHITE}
      onBackButtonPress={close}
      onBackdropPress={close}
    >
      <ScrollView contentContainerStyle={{ padding: SIZE[2] }}>
        {productLoading ? (
          <ProductPreviewShell />
        ) : (
          <ProductPreview product={productData}>
            <Description
              state={{ ...tabs, showAllDetails: true }}
              actions={{ onAllDetailsClick: () => actions.onAllDetailsClick?.(productData) }}
            />
          </ProductPreview>
        )}
      </ScrollView>
    </BaseBottomSheet>
  );
}
