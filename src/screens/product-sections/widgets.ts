import { lazyWidget } from '@/widgets/lazyWidget';
import type { IWidgetTable } from '@/widgets/widgetTable';

export const widgets: IWidgetTable = {
  PRODUCT_SWITCH: lazyWidget(() =>
    import('./ProductSwitch/ProductSwitchSlide').then(({ ProductSwitchSlide }) => ProductSwitchSlide),
  ),
};

export const commonWidgets: IWidgetTable = {
  REVIEWS: lazyWidget(() => import('./reviews/ReviewListing/Reviews').then(({ Reviews }) => Reviews)),
  TESTIMONIALS: lazyWidget(() => import('./reviews/Testimonials').then(({ Testimonials }) => Testimonials)),
};
