/*
 * Describes the data of two review sections: the listing, with its count, flags and button texts,
 * and the row of cards, which is a title and its reviews.
 */
import { appAction } from '@/core/actions';
import { count, filledList, flag, list, needed, orElse, record, text } from '@/core/shape';
import { reviewRecord } from '@/stores/reviews';

import { actionParams } from '../../listingShapes';

/**
 * A listing without reviews falls back to an empty list, so its buttons can still be drawn.
 */
export const reviewListing = record({
  reviews: orElse(list(reviewRecord), []),
  reviewCount: count,
  actionParams,
  loadMoreButtonText: text,
  showAllReviewCta: flag,
  showWriteReviewCta: flag,
  writeReview: record({ label: text, cta: appAction }),
});

export const reviewsWidget = record({
  widgetData: needed(record({ title: text, reviews: needed(filledList(reviewRecord)) })),
});
