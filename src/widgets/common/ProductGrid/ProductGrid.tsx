import { use, useEffect } from 'react';

import { AskedAt } from '@/core/answers';
import ResponsiveGrid from '@/lumo/src/components/common/ResponsiveGrid';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';

import ProductCard, {
  type ICardLook,
  type IProduct,
  type IProductCardActions,
  ProductCardWithWrapper,
} from '../ProductCard';

interface IRecommendation {
  /** Names the grid. */
  from?: string;
  /** What the products are recommended for. */
  diagnosis?: string;
  productIds?: readonly string[];
}

export interface IProductGridActions extends IProductCardActions {
  onPersonalizedComponentView?: (recommendation: IRecommendation) => void;
}

export interface IProductGridProps extends IRecommendation {
  products?: readonly (IProduct | null)[] | null;
  /** The grid's name in the records of its products. */
  source?: string;
  /** Recommendations are reported when they show. */
  isRecommendedProducts?: boolean;
  isCartUpdating?: boolean;
  /** SKU of the product that the cart is changing. */
  updatingItemId?: string;
  /** Glides to a new layout instead of jumping. */
  animate?: boolean;
  actions?: IProductGridActions;
  dynamicState?: { productCardConfig?: ICardLook | null };
}

/** Columns and gaps of the catalogue's grids, by window width. */
export const CATALOGUE_GRID = {
  column: { 320: 2, 360: 2, 492: 2, 576: 3, 768: 3, 1024: 4 },
  gap: { 320: 8, 360: 8, 492: 8, 576: 16, 768: 16, 1024: 16 },
};
const NO_IDS: readonly string[] = [];

/** Products side by side, as many as suit the window. */
export function ProductGrid({
  products,
  from = 'Product Recommendations',
  source = 'RecommendedForYou',
  diagnosis = '',
  productIds = NO_IDS,
  isRecommendedProducts = false,
  isCartUpdating,
  updatingItemId,
  animate,
  actions,
  dynamicState,
}: IProductGridProps) {
  const reportView = actions?.onPersonalizedComponentView;
  const askedAt = use(AskedAt);
  useEffect(() => {
    if (isRecommendedProducts) reportView?.({ from, diagnosis, productIds });
  }, [isRecommendedProducts, reportView, from, diagnosis, productIds, askedAt]);

  const shown = recordsOf(products);
  if (!shown.length) return null;
  return (
    <ResponsiveGrid.ResponsiveGridContainer>
      <ResponsiveGrid
        gridConfig={CATALOGUE_GRID}
        animate={animate}
        data={shown}
        keyExtractor={({ sku }, index) => textOf(sku) || `#${index}`}
        renderItem={({ item }) => (
          <ProductCardWithWrapper
            {...item}
            from={from}
            source={source}
            isCartUpdating={isCartUpdating}
            updatingItemId={updatingItemId}
            actions={actions}
            config={dynamicState?.productCardConfig}
          />
        )}
      />
    </ResponsiveGrid.ResponsiveGridContainer>
  );
}

ProductGrid.actions = [...ProductCard.actions, 'onPersonalizedComponentView'];
ProductGrid.context = ['index', 'productCardConfig'];
