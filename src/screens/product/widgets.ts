import { ProductSummaryWrapper } from '@/shared/product/ProductSummary';
import { lazyWidget } from '@/widgets/lazyWidget';
import type { IWidgetTable } from '@/widgets/widgetTable';

export const widgets: IWidgetTable = {
  FBT_PRODUCTCARD: lazyWidget(() => import('./FBTProductCard').then(({ FBTProductCard }) => FBTProductCard)),
  PRODUCT_BRIEF: () => ProductSummaryWrapper,
  PRODUCT_RECOMMENDATION: lazyWidget(() =>
    import('@/shared/product/Recommendations').then(({ ProductRecommendation }) => ProductRecommendation),
  ),
};
