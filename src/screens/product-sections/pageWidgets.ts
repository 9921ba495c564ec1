import { lazyWidget } from '@/widgets/lazyWidget';
import type { IPageWidgets, IWidgetTable } from '@/widgets/widgetTable';

const reels = lazyWidget(() =>
  import('./ReelsTestimonial/ReelsTestimonialContainer').then(
    ({ ReelsTestimonialContainer }) => ReelsTestimonialContainer,
  ),
);

/** Sections that product pages share with other pages. */
const CommonWidgetMap: IWidgetTable = {
  HOW_DOES_IT_DO_IT_CARD_SLIDER: lazyWidget(() =>
    import('./HowDoesItDoItCard/HowDoesItDoItCardsContainer').then(
      ({ HowDoesItDoItCardsContainer }) => HowDoesItDoItCardsContainer,
    ),
  ),
  HOW_ITS_USED: lazyWidget(() =>
    import('./HowItsUsed/HowItsUsedContainer').then(({ HowItsUsedContainer }) => HowItsUsedContainer),
  ),
  HOW_WE_COMPARE: lazyWidget(() =>
    import('./HowWeCompare/HowWeCompareContainer').then(({ HowWeCompareContainer }) => HowWeCompareContainer),
  ),
  SAFE_AND_EFFECTIVE: lazyWidget(() =>
    import('./SafeAndEffective/SafeAndEffectiveContainer').then(
      ({ SafeAndEffectiveContainer }) => SafeAndEffectiveContainer,
    ),
  ),
  TEXT_COMPONENT: lazyWidget(() =>
    import('./StringComponent/TextContainer').then(({ TextContainer }) => TextContainer),
  ),
  WHAT_DOES_PRODUCT_DO_SLIDER: lazyWidget(() =>
    import('./WhatDoesProductDo/WhatDoesProductDoContainer').then(
      ({ WhatDoesProductDoContainer }) => WhatDoesProductDoContainer,
    ),
  ),
  REELS_TESTIMONIALS: reels,
  VIDEO_TESTIMONIALS: reels,
};

const PDPWidgetMap: IWidgetTable = {
  CHECK_DELIVERY_PINCODE: lazyWidget(() =>
    import('./CheckDeliveryPincode/CheckDeliveryPincodeContainer').then(
      ({ CheckDeliveryPincodeContainer }) => CheckDeliveryPincodeContainer,
    ),
  ),
  IMAGE_GALLERY: lazyWidget(() =>
    import('./ImageGallery/ImageGalleryContainer').then(({ ImageGalleryContainer }) => ImageGalleryContainer),
  ),
  PRODUCT_DESCRIPTION: lazyWidget(() =>
    import('./ProductDescription/ProductDescriptionContainer').then(
      ({ ProductDescriptionContainer }) => ProductDescriptionContainer,
    ),
  ),
  PRODUCT_DETAILS: lazyWidget(() =>
    import('./ProductDetails/ProductDetailsContainer').then(({ ProductDetailsContainer }) => ProductDetailsContainer),
  ),
  PRODUCT_SWITCH_SLIDER: lazyWidget(() =>
    import('./ProductSwitch/ProductSwitchContainer').then(({ ProductSwitchContainer }) => ProductSwitchContainer),
  ),
  QNA_LISTING: lazyWidget(() =>
    import('./QuestionAndAnswer/QuestionAndAnswerContainer').then(
      ({ QuestionAndAnswerContainer }) => QuestionAndAnswerContainer,
    ),
  ),
  RATING_AGGREGATION: lazyWidget(() =>
    import('./RatingsContainer/RatingAggregationContainer').then(
      ({ RatingAggregationContainer }) => RatingAggregationContainer,
    ),
  ),
  REVIEW_AGGREGATION: lazyWidget(() =>
    import('./ReviewAggregation/ReviewAggregationContainer').then(
      ({ ReviewAggregationContainer }) => ReviewAggregationContainer,
    ),
  ),
  REVIEW_LISTING: lazyWidget(() =>
    import('./ReviewListing/ReviewListingContainer').then(({ ReviewListingContainer }) => ReviewListingContainer),
  ),
  REVIEW_TOP_IMAGES: lazyWidget(() =>
    import('./ReviewTopImages/ReviewTopImagesContainer').then(
      ({ ReviewTopImagesContainer }) => ReviewTopImagesContainer,
    ),
  ),
};

export const pageWidgets: IPageWidgets = { CommonWidgetMap, PDPWidgetMap };
