import { clamp } from 'es-toolkit';

import { numberOf } from '../../../utils/serverData';

const STARS = [0, 1, 2, 3, 4];
/** Less than this of a star looks like an empty one. */
const LEAST_PART = 0.4;
/** A broken rating of millions would freeze its page. */
const MOST_STARS = 100;

/** How much of each star is filled. There are five, or more for a higher rating; none for what is no rating. */
export function starsOf(rating: unknown): readonly number[] {
  const given = rating === '' ? 0 : numberOf(rating);
  if (given === undefined) return [];
  if (given > STARS.length) return Array.from({ length: Math.min(Math.floor(given), MOST_STARS) }, () => 1);
  return STARS.map((star) => {
    const part = clamp(given - star, 0, 1);
    return part === 0 ? 0 : Math.max(LEAST_PART, part);
  });
}
