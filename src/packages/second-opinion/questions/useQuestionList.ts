import { pathTo } from '@/core/navigation/pathTo';

import { useQuestionsAnalytics } from '../shell/analytics/useQuestionsAnalytics';
import { POST_TYPE, useLikePost } from '../shell/data/likes';
import type { QuestionItem } from '../shell/data/questionShapes';
import { SO_ROUTES } from '../shell/routeNames';
import type { SOCta } from '../shell/soCta';
import { useBookmarkedQuestions, useLikedQuestions } from '../shell/stores/idMaps';
import { useActions } from '../shell/useActions';

export function useQuestionList(source: string) {
  const { genericActionHandler, genericCtaHandler } = useActions();
  const { trackQuestionClicked } = useQuestionsAnalytics();
  const { handleLikeAQuestion } = useLikedQuestions();
  const { handleBookmarkAQuestion } = useBookmarkedQuestions();
  const [, { onLike }] = useLikePost();

  function handleQuestionClick(question: QuestionItem): void {
    trackQuestionClicked(question, 'question-listing');
    genericActionHandler({ actionName: 'APP_NAV', params: pathTo(SO_ROUTES.QUESTIONS, { id: question.id, source }) });
  }

  function like({ id }: QuestionItem): void {
    handleLikeAQuestion(id);
    onLike(id, POST_TYPE.QUESTION);
  }

  return {
    handleQuestionClick,
    handleLikePress: (question: QuestionItem) => () => like(question),
    handleBookmarkPress: (question: QuestionItem) => () => handleBookmarkAQuestion(question.id),
    handleReplyPress: (question: QuestionItem) => () => handleQuestionClick(question),
    onBannerPress: (banner: SOCta) => () => genericCtaHandler(banner),
  };
}
