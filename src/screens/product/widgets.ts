import { ProductSummaryWrapper } from '@/shared/product/ProductSummary';
import type { IWidgetTable } from '@/widgets/widgetTable';

export const widgets: IWidgetTable = {
  PRODUCT_BRIEF: () => ProductSummaryWrapper,
};
