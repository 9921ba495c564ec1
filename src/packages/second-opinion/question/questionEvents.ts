/*
 * Turns a question into the flat properties that analytics expects, once for a view and once for
 * an action such as a like. Both are pure functions, and a missing author or answer becomes a
 * plain default or stays undefined instead of throwing.
 */
import type { IQuestionActionProperties, IQuestionViewedProperties } from '../shell/analytics/useQuestionsAnalytics';
import type { IQuestionPage, QuestionItem } from '../shell/data/questionShapes';

/** Nothing for a question without title or category. */
export function questionViewed(page: IQuestionPage, userId: string): IQuestionViewedProperties | undefined {
  const { id, title, category, answer, meta } = page.question;
  // An empty string counts as missing too.
  if (!title || !category) return undefined;
  return {
    id,
    title,
    category,
    answered: Boolean(answer?.id),
    answeredById: answer?.author?.doctorId ?? 0,
    answeredByName: answer?.author?.displayName ?? '',
    questionCtaState: page.footerCta?.[0]?.label ?? '',
    selfQuestion: userId !== '' && userId === String(meta?.author?.id),
  };
}

/**
 * Ids go out as strings here, so question 4 is reported as '4', whereas a view keeps the id as it
 * came.
 */
export const questionActedOn = ({ id, title, category, meta }: QuestionItem): IQuestionActionProperties => ({
  addedBy: String(meta?.author?.id ?? ''),
  addedByDisplayName: meta?.author?.displayName,
  questionId: String(id),
  title,
  category,
});
