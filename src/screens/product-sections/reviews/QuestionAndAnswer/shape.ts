import { count, flag, list, orElse, record, type Shaped, text } from '@/core/shape';

import { actionParams } from '../../listingShapes';

export const questionItem = record({
  /** Without its question mark. */
  question: text,
  /** Markup. */
  answer: text,
  /** Who asked, and when. */
  name: text,
  date: text,
  isVerified: flag,
});
export type IQuestionItem = Shaped<typeof questionItem>;

export const qnaListing = record({
  queries: orElse(list(questionItem), []),
  questionsCount: count,
  actionParams,
  askAQuestionButtonText: text,
  loadMoreButtonText: text,
});
