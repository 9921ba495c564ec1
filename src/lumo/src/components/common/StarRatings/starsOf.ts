import { clamp } from 'es-toolkit';

import { numberOf } from '../../../utils/serverData';

const STARS = [0, 1, 2, 3, 4];
/** Less than this of a star looks like an empty one. */
const LEAST_PART = 0.4;

/** How much of each of the five stars is filled. None for what is no rating. */
export function starsOf(rating: unknown): readonly number[] {
  const given = rating === '' ? 0 : numberOf(rating);
  if (given === undefined) return [];
  const filled = clamp(given, 0, STARS.length);
  return STARS.map((star) => {
    const part = clamp(filled - star, 0, 1);
    return part === 0 ? 0 : Math.max(LEAST_PART, part);
  });
}
