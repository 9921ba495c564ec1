import { useEventSwitch, useFaqs, useGenericActions } from '@/actions';
import { useProductCardClick, useReadMore, useReelsTestimonial } from '@/navigation/hooks';
import { type CartProduct, onAddToCartV2, onCouponDiscount } from '@/stores/cart';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { createCtaClick } from '../../actions/createCtaClick';
import { useCategoryCardClick } from './useCategoryCardClick';

/** Whether the product gets into the cart is the cart's to tell. */
function onAddToCart(product: CartProduct, source: string): void {
  void onAddToCartV2({ product });
  analytics.trigger(EVENT_MAP.ADD_TO_CART_CLICK, { product, source });
}

/** What every page offers its widgets, besides its own actions. */
export function useActionsMapper() {
  const { onCategoryCardClick } = useCategoryCardClick();
  const { onEventSwitch } = useEventSwitch();
  const { onFaqLoadMore } = useFaqs();
  const { handleGenericAction } = useGenericActions();
  const { onProductCardClick } = useProductCardClick();
  const { onReadMore } = useReadMore();
  const { onReelsThumbnailClick } = useReelsTestimonial();
  return {
    onAddToCart,
    onCouponDiscount,
    onCategoryCardClick,
    onCtaClick: createCtaClick({ onEventSwitch }),
    onFaqLoadMore,
    onGenericAction: handleGenericAction,
    onProductCardClick,
    onReadMore,
    onReelsThumbnailClick,
  };
}
