import { isAfter } from 'date-fns/isAfter';
import { parse } from 'date-fns/parse';

/** What a pattern lacks is taken from today. False when a text doesn't match its pattern. */
export function getIsTimeAfter(first: string, second: string, firstPattern: string, secondPattern: string): boolean {
  const now = new Date();
  return isAfter(parse(first, firstPattern, now), parse(second, secondPattern, now));
}
