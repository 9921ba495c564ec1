import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';

import { SCREENS } from '@/core/navigation/screenNames';
import { FEEDBACK_STYLES, handleFeedback } from '@/platform/haptics';
import { analytics, EVENT_MAP } from '@/utils/analytics';

interface IProduct {
  urlKey?: string;
  category?: string | null;
}

/** Opens a product's page from its card. */
export function useProductCardClick() {
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();

  function onProductCardClick(product: IProduct, source = '', extra: object = {}): void {
    // Samples have no page.
    if (product.category?.toLowerCase() === 'sample') return handleFeedback({ type: FEEDBACK_STYLES.WARNING });
    analytics.trigger(EVENT_MAP.PRODUCT_CARD_CLICKED, { product, source, ...extra });
    handleFeedback({ type: FEEDBACK_STYLES.TAP });
    navigate(SCREENS.PRODUCT_PAGE, { urlKey: product.urlKey, source, ...extra });
  }
  return { onProductCardClick };
}
