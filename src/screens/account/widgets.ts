import { lazyWidget } from '@/widgets/lazyWidget';
import type { IWidgetTable } from '@/widgets/widgetTable';

export const widgets: IWidgetTable = {
  INLINE_WEBVIEW: lazyWidget(() => import('./web-page/InlineWebview').then(({ InlineWebview }) => InlineWebview)),
  ORDER_TEST_CARD: lazyWidget(() => import('./cards/order/OrderTestCard').then(({ OrderTestCard }) => OrderTestCard)),
  REFERRAL_BANNER: lazyWidget(() => import('./cards/ReferralBanner').then(({ ReferralBanner }) => ReferralBanner)),
};
