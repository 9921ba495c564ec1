import { useProductCardClick } from '@/navigation/hooks';
import { FEEDBACK_STYLES, handleFeedback } from '@/platform/haptics';
import { onAddToCartV2 } from '@/stores/cart';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import type { IProductCardActions } from './ProductCard';
import type { IGridProductRecord } from './productRecord';

export interface ICardPresses {
  /** In place of opening the product's page. */
  handleProductCardClick?: (urlKey: string) => void;
  /** In place of adding it to the cart. */
  handleProductAdd?: (product: IGridProductRecord) => void;
  handleProductRemove?: (product: IGridProductRecord) => void;
  /** The page and the shelf, for events. */
  source?: string;
  category?: string;
  subcategory?: string;
}

/** What presses on the cards of a shelf do. */
export function useCardPresses({
  handleProductCardClick,
  handleProductAdd,
  handleProductRemove,
  source = 'shop',
  category = '',
  subcategory = '',
}: ICardPresses): IProductCardActions {
  const { onProductCardClick } = useProductCardClick();
  const shelf = { category, subcategory };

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

  return { onCardClick, onCtaClick, handleProductRemove };
}
