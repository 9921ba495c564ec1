import { record, text } from '@/core/shape';

import { shownRating } from '../../listingShapes';

export const reviewAggregation = record({
  /** One that was sent empty is no rating; only one that was left out takes the view's default. */
  finalRating: (input) => (input === undefined ? undefined : (shownRating(input) ?? '')),
  text,
});
