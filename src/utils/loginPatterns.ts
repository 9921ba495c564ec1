import { attempt } from 'es-toolkit';

import { defaultAppConfig } from '@/config/appConfig';
import { filledText } from '@/core/shape';

export const DIGITS_PATTERN = '^[0-9]+$';
export const PHONE_PATTERN = defaultAppConfig.login.mobileNumberPattern;

/** A pattern of the configuration. One that doesn't compile would let nobody in. */
export function patternOf(configured: unknown, fallback: string): string {
  const pattern = filledText(configured) ?? fallback;
  const [error] = attempt(() => new RegExp(pattern));
  return error ? fallback : pattern;
}
