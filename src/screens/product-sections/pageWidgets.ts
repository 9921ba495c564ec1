/*
 * Maps section names to lazily loaded containers, in one table for sections shared between pages
 * and one for product pages. Each entry calls one of three import functions and picks a named
 * container from the module it resolves to. Entries that use the same import function share one
 * module, so the first of them to load brings in the code for the others.
 */
import { lazyWidget } from '@/widgets/lazyWidget';
import type { IPageWidgets, IWidgetTable } from '@/widgets/widgetTable';

// Each piece of script that a browser fetches has its price, so they come in three: a page may not need the later
// ones for its first frame.
const top = () => import('./topContainers');
/**
 * The import sits inside a function so that nothing is fetched while the tables are being built.
 * Repeated calls do not load the module again, because the module system keeps it after the first
 * import.
 */
const containers = () => import('./containers');
const reviews = () => import('./reviews/containers');

/**
 * Built once and entered under two names below, so both names lead to the very same lazy widget.
 */
const reels = lazyWidget(() => reviews().then(({ ReelsTestimonialContainer }) => ReelsTestimonialContainer));

/** Sections that product pages share with other pages. */
const CommonWidgetMap: IWidgetTable = {
  HOW_DOES_IT_DO_IT_CARD_SLIDER: lazyWidget(() =>
    containers().then(({ HowDoesItDoItCardsContainer }) => HowDoesItDoItCardsContainer),
  ),
  HOW_ITS_USED: lazyWidget(() => containers().then(({ HowItsUsedContainer }) => HowItsUsedContainer)),
  HOW_WE_COMPARE: lazyWidget(() => containers().then(({ HowWeCompareContainer }) => HowWeCompareContainer)),
  SAFE_AND_EFFECTIVE: lazyWidget(() => containers().then(({ SafeAndEffectiveContainer }) => SafeAndEffectiveContainer)),
  TEXT_COMPONENT: lazyWidget(() => containers().then(({ TextContainer }) => TextContainer)),
  WHAT_DOES_PRODUCT_DO_SLIDER: lazyWidget(() =>
    containers().then(({ WhatDoesProductDoContainer }) => WhatDoesProductDoContainer),
  ),
  REELS_TESTIMONIALS: reels,
  VIDEO_TESTIMONIALS: reels,
};

/**
 * The gallery, description and product switch come from the top module; moving one of them to
 * another import function changes which piece of script it waits for.
 */
const PDPWidgetMap: IWidgetTable = {
  CHECK_DELIVERY_PINCODE: lazyWidget(() =>
    containers().then(({ CheckDeliveryPincodeContainer }) => CheckDeliveryPincodeContainer),
  ),
  IMAGE_GALLERY: lazyWidget(() => top().then(({ ImageGalleryContainer }) => ImageGalleryContainer)),
  PRODUCT_DESCRIPTION: lazyWidget(() => top().then(({ ProductDescriptionContainer }) => ProductDescriptionContainer)),
  PRODUCT_DETAILS: lazyWidget(() => containers().then(({ ProductDetailsContainer }) => ProductDetailsContainer)),
  PRODUCT_SWITCH_SLIDER: lazyWidget(() => top().then(({ ProductSwitchContainer }) => ProductSwitchContainer)),
  QNA_LISTING: lazyWidget(() => reviews().then(({ QuestionAndAnswerContainer }) => QuestionAndAnswerContainer)),
  RATING_AGGREGATION: lazyWidget(() => reviews().then(({ RatingAggregationContainer }) => RatingAggregationContainer)),
  REVIEW_AGGREGATION: lazyWidget(() => reviews().then(({ ReviewAggregationContainer }) => ReviewAggregationContainer)),
  REVIEW_LISTING: lazyWidget(() => reviews().then(({ ReviewListingContainer }) => ReviewListingContainer)),
  REVIEW_TOP_IMAGES: lazyWidget(() => reviews().then(({ ReviewTopImagesContainer }) => ReviewTopImagesContainer)),
};

export const pageWidgets: IPageWidgets = { CommonWidgetMap, PDPWidgetMap };
