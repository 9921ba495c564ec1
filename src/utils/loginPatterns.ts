import { attempt } from 'es-toolkit';

import { filledText } from '@/core/shape';

export const DIGITS_PATTERN = '^[0-9]+$';
export const PHONE_PATTERN = String.raw`^(\+91)?(\+91 )?[6-9]\d{9}$`;

/** A pattern of the configuration. One that doesn't compile would let nobody in. */
export function patternOf(configured: unknown, fallback: string): string {
  const pattern = filledText(configured) ?? fallback;
  const [error] = attempt(() => new RegExp(pattern));
  return error ? fallback : pattern;
}
