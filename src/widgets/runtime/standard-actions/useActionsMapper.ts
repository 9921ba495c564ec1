/*
 * Gathers click handlers from several hooks and plain functions into one record, keyed by the
 * names under which widgets declare them. The hooks run unconditionally and in the same order on
 * each draw, as React requires. The record itself is new each time.
 */
import { useEventSwitch, useFaqs, useGenericActions } from '@/actions';
import { useProductCardClick, useReadMore, useReelsTestimonial } from '@/navigation/hooks';
import { onCouponDiscount } from '@/stores/cart';

import { createCtaClick } from '../../actions/createCtaClick';
import { onAddToCart } from '../../actions/onAddToCart';
import { useCategoryCardClick } from './useCategoryCardClick';

/** What every page offers its widgets, besides its own actions. */
export function useActionsMapper() {
  const { onCategoryCardClick } = useCategoryCardClick();
  const { onEventSwitch } = useEventSwitch();
  const { onFaqLoadMore } = useFaqs();
  const { handleGenericAction } = useGenericActions();
  const { onProductCardClick } = useProductCardClick();
  const { onReadMore } = useReadMore();
  const { onReelsThumbnailClick } = useReelsTestimonial();
  // One handler serves three names below: onCtaClick, onProgressTrackerCardClick and
  // restockClicked. A change to it reaches all of them.
  const onCtaClick = createCtaClick({ onEventSwitch });
  return {
    onAddToCart,
    onCouponDiscount,
    onCategoryCardClick,
    onCtaClick,
    onFaqLoadMore,
    onGenericAction: handleGenericAction,
    onProductCardClick,
    onProgressTrackerCardClick: onCtaClick,
    onReadMore,
    onReelsThumbnailClick,
    restockClicked: onCtaClick,
  };
}
