import type { ParamsOf } from '@/core/navigation/routeParams';
import { SCREENS } from '@/core/navigation/screenNames';
import { FEEDBACK_STYLES, handleFeedback } from '@/platform/haptics';

import { analytics, EVENT_MAP } from './analytics';

export interface IProductOfCard {
  urlKey?: string;
  category?: string | null;
}

/** What a press on a product's card does, by the navigation of whoever shows the card. */
export function openProductOfCard(
  navigate: (screen: 'ProductPage', params: ParamsOf<'ProductPage'>) => void,
  product: IProductOfCard,
  source = '',
  extra: object = {},
): void {
  // Samples have no page.
  if (product.category?.toLowerCase() === 'sample') return handleFeedback({ type: FEEDBACK_STYLES.WARNING });
  analytics.trigger(EVENT_MAP.PRODUCT_CARD_CLICKED, { product, source, ...extra });
  handleFeedback({ type: FEEDBACK_STYLES.TAP });
  navigate(SCREENS.PRODUCT_PAGE, { urlKey: product.urlKey, source, ...extra });
}
