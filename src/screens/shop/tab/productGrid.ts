import { use, useEffect } from 'react';

import { AskedAt } from '@/core/answers';
import { color, filledText, flag, list, orElse, record, type Shaped, text } from '@/core/shape';
import { useProductCardClick } from '@/navigation/hooks';
import { onAddToCartV2 } from '@/stores/cart';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import { usePersonalizedCards } from '@/widgets/actions/usePersonalizedCards';
import type { IProductSummary } from '@/widgets/common/ProductCard';
import type { IProductGridActions } from '@/widgets/common/ProductGrid';
import { widgetHeader, widgetLayout } from '@/widgets/frames/WidgetLayout';

import { catalogueProduct, outOfStockTexts } from '../catalogueProduct';

const cardLook = record({ isSolidBg: flag, ctaColors: record({ btnBgColor: color, btnLabelColor: color }) });

/** Its last three fields win over what the list says for all cards. */
const listedProduct = record({
  ...catalogueProduct.fields,
  id: text,
  reviewText: text,
  from: text,
  config: cardLook,
  outOfStockProduct: outOfStockTexts,
});
export type IListedProduct = Shaped<typeof listedProduct>;

export const keyOfProduct = ({ urlKey, id, sku }: IListedProduct, index: number): string =>
  urlKey || id || sku || `#${index}`;

/** A tab's grid, and a list of products among its widgets. */
export const productGrid = record({
  data: orElse(list(listedProduct), []),
  header: widgetHeader,
  layout: widgetLayout,
  from: orElse(text, 'Product Recommendations'),
  diagnosis: orElse(text, ''),
  productIds: orElse(list(text), []),
  isRecommendedProducts: flag,
  config: record({ ...cardLook.fields, animate: flag, outOfStockProduct: outOfStockTexts }),
  /** The entry point that its event names. */
  page: orElse(filledText, 'Shop'),
});
export type IProductGrid = Shaped<typeof productGrid>;

const SOURCE = 'ShopPage';

/** Whether the product gets into the cart is the cart's to tell. */
function onAddToCart(product: IProductSummary): void {
  void onAddToCartV2({ product, shouldTriggerEvent: false });
  analytics.trigger(EVENT_MAP.ADD_TO_CART_CLICK, { product, source: SOURCE });
}

export function useCardActions(entryPoint: string): IProductGridActions {
  const { onProductCardClick } = useProductCardClick();
  const { onPersonalizedComponentView } = usePersonalizedCards({ entryPoint });
  return {
    onAddToCart,
    onProductCardClick: (product) => onProductCardClick(product, SOURCE),
    onPersonalizedComponentView,
  };
}

export type IRecommendations = Pick<IProductGrid, 'isRecommendedProducts' | 'from' | 'diagnosis' | 'productIds'>;

/** Recommendations are reported with each answer that brings them. */
export function useRecommendationsReport(
  { isRecommendedProducts, from, diagnosis, productIds }: IRecommendations,
  { onPersonalizedComponentView: report }: IProductGridActions,
): void {
  const askedAt = use(AskedAt);
  useEffect(() => {
    if (isRecommendedProducts) report?.({ from, diagnosis, productIds });
  }, [isRecommendedProducts, report, from, diagnosis, productIds, askedAt]);
}
