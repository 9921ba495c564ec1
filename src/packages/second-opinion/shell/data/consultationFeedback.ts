import { address, filledText, flag, list, number, orElse, record, type Shaped, table, text } from '@/core/shape';

import { consultationPath, type Id } from './consultation';
import { getSO, required } from './soClient';

export const feedbackModal = record({
  showFeedback: flag,
  ratings: orElse(list(number), []),
  noFeedbackTitle: text,
  /** By rating. */
  ratingData: orElse(
    table(
      record({
        defaultOther: flag,
        icon: address,
        title: text,
        suggestionTitle: text,
        suggestions: orElse(list(filledText), []),
      }),
    ),
    {},
  ),
  ctaText: filledText,
  thankYouText: filledText,
});
export type FeedbackModalData = Shaped<typeof feedbackModal>;

export const getFeedbackModal = async (consultationId: Id) => ({
  data: required(feedbackModal((await getSO(consultationPath(consultationId, '/feedback'))).data)),
});
