import { count, list, needed, orElse, record, text } from '@/core/shape';

/** How many buyers gave so many stars. */
export const ratingCount = record({ rating: needed(text), count: orElse(count, 0) });

export const ratingAggregation = record({
  finalRating: orElse(text, ''),
  ratings: orElse(list(ratingCount), []),
  text: orElse(text, ''),
});
