import { lazyWidget } from '@/widgets/lazyWidget';
import type { IWidgetTable } from '@/widgets/widgetTable';

// Each piece of script that a browser fetches has its price, so they come in three: a page may not need the later
// ones for its first frame.
const top = () => import('./topContainers');
const containers = () => import('./containers');
const reviews = () => import('./reviews/containers');

const reels = lazyWidget(() => reviews().then(({ ReelsTestimonialContainer }) => ReelsTestimonialContainer));

export const widgets: IWidgetTable = {
  IMAGE_GALLERY: lazyWidget(() => top().then(({ ImageGalleryContainer }) => ImageGalleryContainer)),
  PRODUCT_DESCRIPTION: lazyWidget(() => top().then(({ ProductDescriptionContainer }) => ProductDescriptionContainer)),
  PRODUCT_SWITCH_SLIDER: lazyWidget(() => top().then(({ ProductSwitchContainer }) => ProductSwitchContainer)),
  PRODUCT_SWITCH: lazyWidget(() =>
    import('./ProductSwitch/ProductSwitchSlide').then(({ ProductSwitchSlide }) => ProductSwitchSlide),
  ),

  CHECK_DELIVERY_PINCODE: lazyWidget(() =>
    containers().then(({ CheckDeliveryPincodeContainer }) => CheckDeliveryPincodeContainer),
  ),
  HOW_DOES_IT_DO_IT_CARD_SLIDER: lazyWidget(() =>
    containers().then(({ HowDoesItDoItCardsContainer }) => HowDoesItDoItCardsContainer),
  ),
  HOW_ITS_USED: lazyWidget(() => containers().then(({ HowItsUsedContainer }) => HowItsUsedContainer)),
  HOW_WE_COMPARE: lazyWidget(() => containers().then(({ HowWeCompareContainer }) => HowWeCompareContainer)),
  PRODUCT_DETAILS: lazyWidget(() => containers().then(({ ProductDetailsContainer }) => ProductDetailsContainer)),
  SAFE_AND_EFFECTIVE: lazyWidget(() => containers().then(({ SafeAndEffectiveContainer }) => SafeAndEffectiveContainer)),
  TEXT_COMPONENT: lazyWidget(() => containers().then(({ TextContainer }) => TextContainer)),
  WHAT_DOES_PRODUCT_DO_SLIDER: lazyWidget(() =>
    containers().then(({ WhatDoesProductDoContainer }) => WhatDoesProductDoContainer),
  ),

  QNA_LISTING: lazyWidget(() => reviews().then(({ QuestionAndAnswerContainer }) => QuestionAndAnswerContainer)),
  RATING_AGGREGATION: lazyWidget(() => reviews().then(({ RatingAggregationContainer }) => RatingAggregationContainer)),
  REELS_TESTIMONIALS: reels,
  REVIEW_AGGREGATION: lazyWidget(() => reviews().then(({ ReviewAggregationContainer }) => ReviewAggregationContainer)),
  REVIEW_LISTING: lazyWidget(() => reviews().then(({ ReviewListingContainer }) => ReviewListingContainer)),
  REVIEW_TOP_IMAGES: lazyWidget(() => reviews().then(({ ReviewTopImagesContainer }) => ReviewTopImagesContainer)),
  REVIEWS: lazyWidget(() => import('./reviews/ReviewListing/Reviews').then(({ Reviews }) => Reviews)),
  TESTIMONIALS: lazyWidget(() => import('./reviews/Testimonials').then(({ Testimonials }) => Testimonials)),
  VIDEO_TESTIMONIALS: reels,
};
