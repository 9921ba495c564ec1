/*
 * Supplies the handlers for an answer, its replies and its doctor. A like passes through the login
 * detour first, so for a guest nothing is tracked, stored or sent. For a logged-in customer it is
 * tracked, then marked in the local store, then passed on to the like request.
 */
import { pathTo } from '@/core/navigation/pathTo';

import { useQuestionsAnalytics } from '../shell/analytics/useQuestionsAnalytics';
import { POST_TYPE, useLikeComment, useLikePost } from '../shell/data/likes';
import type { AnswerItem, IReply, QuestionItem } from '../shell/data/questionShapes';
import { SO_ROUTES } from '../shell/routeNames';
import { useLikedComments, useLikedQuestions } from '../shell/stores/idMaps';
import { useActions } from '../shell/useActions';
import { useLoginDetour } from './useLoginDetour';

export function useAnswer(question: QuestionItem) {
  const { genericActionHandler } = useActions();
  const { trackAnswerLike, trackReplyLike } = useQuestionsAnalytics();
  const { handleLikeAQuestion } = useLikedQuestions();
  const { handleLikeAComment } = useLikedComments();
  const [, { onLike }] = useLikePost();
  const [, { onLikeComment }] = useLikeComment();
  const withLogin = useLoginDetour();
  return {
    handleLikeAnswer: (answer: AnswerItem) =>
      withLogin(question.id, () => {
        // An answer may come without an id, and then there is nothing to like. The check stands
        // before the tracking, so that no event is sent for a like that doesn't happen.
        if (answer.id === undefined) return;
        trackAnswerLike(answer);
        // Answers share the liked map of the questions, under the answer's own id. The post type
        // below tells the request which of the two it is.
        handleLikeAQuestion(answer.id);
        onLike(answer.id, POST_TYPE.ANSWER);
      }),
    handleLikeReply: (reply: IReply) =>
      withLogin(question.id, () => {
        trackReplyLike(reply);
        // Replies are kept in the map of comments, apart from questions and answers.
        handleLikeAComment(reply.id);
        onLikeComment(reply.id);
      }),
    // Opens without a login. The profile gets the doctorId, or the author's id where that is
    // missing or 0: id 8 with doctorId 9 gives 9, id 8 alone gives 8.
    handleDoctorClick: (): void => {
      // The empty object lets the destructuring pass for a question without an answer or author,
      // and both ids are then undefined.
      const { id, doctorId } = question.answer?.author ?? {};
      genericActionHandler({
        actionName: 'APP_NAV',
        params: pathTo(SO_ROUTES.PROFILE, { id, doctorId: doctorId || id }),
      });
    },
  };
}
