import { attempt } from 'es-toolkit';

import { filledText, flag, orElse, record, text } from '@/core/shape';

export const params = record({
  category: orElse(text, ''),
  /** The top bar with `title`, in place of a floating back button. */
  showHeader: orElse(flag, false),
  title: orElse(text, 'Mini Assessment'),
  source: orElse(filledText, 'miniassessment'),
  from: orElse(text, ''),
});

const parsed = (json: string) => attempt((): unknown => JSON.parse(json))[1];

/** They come as a record or as the JSON text of one. Anything else counts as none. */
export const readMiniAssessmentParams = (given: unknown) =>
  params(typeof given === 'string' ? parsed(given) : given) ?? params({})!;
