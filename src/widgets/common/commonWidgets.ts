/*
 * Maps widget types to functions that return the component. HYBRID_LAYOUT alone goes through a
 * dynamic import, so its module isn't loaded along with this table.
 */
import { lazyWidget } from '../lazyWidget';
import type { IWidgetTable } from '../widgetTable';
import { CategoryPalletteWidget } from './CategoryPalletteWidget/CategoryPalletteWidget';
import { PersonalizedCardOneWrapper, PersonalizedCardTwoWrapper } from './PersonalizedCards';
import { ProductGridWidget } from './ProductGridWidget/ProductGridWidget';
import { RecommendedProductsWidget } from './RecommendedProductsWidget/RecommendedProductsWidget';

/** Widgets that every page knows which keeps their data apart. */
export const commonWidgets: IWidgetTable = {
  CATEGORY_PALLETTE: () => CategoryPalletteWidget,
  HYBRID_LAYOUT: lazyWidget(() => import('./HybridLayout').then(({ HybridLayoutWrapper }) => HybridLayoutWrapper)),
  // The wrapper stands here, whereas `widgets` has the bare card under the same type.
  PERSONALIZED_CARD_ONE: () => PersonalizedCardOneWrapper,
  PERSONALIZED_CARD_TWO: () => PersonalizedCardTwoWrapper,
  PRODUCT_GRID: () => ProductGridWidget,
  RECCO_CAROUSEL: () => RecommendedProductsWidget,
};
