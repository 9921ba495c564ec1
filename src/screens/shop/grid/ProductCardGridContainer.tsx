import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { useProductCardClick } from '@/navigation/hooks';
import { FEEDBACK_STYLES, handleFeedback } from '@/platform/haptics';
import { onAddToCartV2 } from '@/stores/cart';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import { useCartProgress } from '@/widgets/common/ProductGrid';

import { ProductCardGrid } from './ProductCardGrid';
import type { IGridProductRecord } from './productRecord';
import type { IGridData } from './shape';

interface IProductCardGridContainerProps {
  widgetData?: IGridData;
  /** In place of opening the product's page. */
  handleProductCardClick?: (urlKey: string) => void;
  /** In place of adding it to the cart. */
  handleProductAdd?: (product: IGridProductRecord) => void;
  handleProductRemove?: (product: IGridProductRecord) => void;
  /** The page and the shelf, for events. */
  source?: string;
  category?: string;
  subcategory?: string;
  showErrorScreen?: (isEmpty: boolean) => void;
}

/** A grid of products, and what presses on its cards do. */
export function ProductCardGridContainer({
  widgetData,
  handleProductCardClick,
  handleProductAdd,
  handleProductRemove,
  source = 'shop',
  category = '',
  subcategory = '',
  showErrorScreen,
}: IProductCardGridContainerProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { onProductCardClick } = useProductCardClick();
  const cartProgress = useCartProgress();
  const shelf = { category, subcategory };

  const report = useEffectEvent((isEmpty: boolean) => showErrorScreen?.(isEmpty));
  useEffect(() => {
    report(!widgetData?.products?.length);
  }, [widgetData]);

  function onCardClick(product: IGridProductRecord) {
    if (handleProductCardClick) handleProductCardClick(product.urlKey);
    else onProductCardClick(product, source, shelf);
  }

  function onCtaClick(product: IGridProductRecord) {
    if (handleProductAdd) {
      handleFeedback({ type: FEEDBACK_STYLES.RIGID });
      handleProductAdd(product);
    } else {
      void onAddToCartV2({ product, shouldTriggerEvent: false });
      analytics.trigger(EVENT_MAP.ADD_TO_CART_CLICK, { product, source, ...shelf });
    }
  }

  if (!widgetData?.products?.length) return null;
  return (
    <View style={styles.container}>
      <ProductCardGrid
        state={{ ...widgetData, ...cartProgress, source }}
        actions={{ onCardClick, onCtaClick, handleProductRemove }}
      />
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, STROKE } }: ITheme) =>
  StyleSheet.create({
    container: { borderTopWidth: STROKE[2], borderColor: COLOR.DIVIDERS.LIGHT, backgroundColor: COLOR.NEUTRALS.WHITE },
  });
