import { count, list, needed, orElse, provided, record, text } from '@/core/shape';

import { isRated } from '../../isRated';

/** How many buyers gave so many stars. */
export const ratingCount = record({ rating: needed(text), count: orElse(count, 0) });

export const ratingAggregation = provided(
  record({ finalRating: orElse(text, ''), ratings: orElse(list(ratingCount), []), text: orElse(text, '') }),
  ({ finalRating }) => isRated(finalRating),
);
