/*
 * Holds the state and the actions of a single opened question. The liked and bookmarked flags are
 * read from the local stores, and the handlers write to the same stores, so the screen follows a
 * tap without waiting for the back end. Liking and bookmarking need a login, sharing doesn't. The
 * result is a pair of state and handlers, like that of the data hooks it calls.
 */
import { encoded } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { Share } from '@/platform/share';

import { useQuestionsAnalytics } from '../shell/analytics/useQuestionsAnalytics';
import { POST_TYPE, useLikePost } from '../shell/data/likes';
import type { QuestionItem } from '../shell/data/questionShapes';
import { SO_ROUTES } from '../shell/routeNames';
import {
  useBookmarkedQuestions,
  useBookmarkedQuestionsStore,
  useLikedQuestions,
  useLikedQuestionsStore,
} from '../shell/stores/idMaps';
import { getConfig, useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { questionActedOn } from './questionEvents';
import { useLoginDetour } from './useLoginDetour';

export function useQuestionWithAnswerQuestion(question: QuestionItem) {
  const { id, title } = question;
  // The map has no entry for a question that was never touched, and the comparison turns that
  // undefined into false.
  const isLiked = useLikedQuestionsStore(({ likedQuestions }) => likedQuestions[id] === true);
  const isBookmarked = useBookmarkedQuestionsStore(({ bookmarkedQuestions }) => bookmarkedQuestions[id] === true);
  // Undefined until the configuration is there, which is why sharing checks it again.
  const baseLink = useDynamicConfigStore(getConfig)?.parentAppBaseLink;
  const { handleLikeAQuestion } = useLikedQuestions();
  const { handleBookmarkAQuestion } = useBookmarkedQuestions();
  const [, { onLike }] = useLikePost();
  const { trackQuestionLiked, trackQuestionBookMarked, trackQuestionShared } = useQuestionsAnalytics();
  const withLogin = useLoginDetour();
  // Built once per render and used by the three handlers, so their events describe the question in
  // the same way.
  const properties = questionActedOn(question);

  // The question's id goes to the detour as well, since a guest is brought back to it after the
  // login.
  const handleLike = () =>
    withLogin(id, () => {
      trackQuestionLiked(properties);
      handleLikeAQuestion(id);
      onLike(id, POST_TYPE.QUESTION);
    });

  // Unlike a like, a bookmark has no request here. This hook only hands it to the store's handler.
  const handleBookmark = () =>
    withLogin(id, () => {
      trackQuestionBookMarked(properties);
      handleBookmarkAQuestion(id);
    });

  // The tap is tracked even if no link can be built and no share sheet opens.
  function handleShare(): void {
    trackQuestionShared(properties);
    if (!baseLink) return;
    // The query is started here with a question mark, so the base link must not carry a query of
    // its own. The id is encoded because it becomes part of that query.
    const url = `${baseLink}?id=${encoded(id)}&isGeneric=true&targetRoute=${SO_ROUTES.QUESTIONS}`;
    // A rejected share is logged and goes no further, as the caller gets no promise to wait for.
    Share.open({ message: title, title: 'Hey check what I found out', url }).catch((error: unknown) =>
      logError(error, { context: 'shareQuestion' }),
    );
  }

  return [
    { isLiked, isBookmarked },
    { handleLike, handleBookmark, handleShare },
  ] as const;
}
