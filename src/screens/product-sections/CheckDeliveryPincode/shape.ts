/*
 * Describes three texts, each with a fallback of an empty string.
 */
import { orElse, record, text } from '@/core/shape';

export const pincodeCheck = record({
  title: orElse(text, ''),
  placeholder: orElse(text, ''),
  ctaButtonText: orElse(text, ''),
});
