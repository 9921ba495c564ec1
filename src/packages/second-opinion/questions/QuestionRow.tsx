/*
 * Draws one entry of a feed, either a banner of experts or a question card. It joins the entry
 * with what the stores know about it and with the handlers for its source, so the list around it
 * has to pass only the entry and the name of that source.
 */
import { memo } from 'react';

import { ExpertsBanner } from '../experts/ExpertsBanner';
import type { IFeedEntry } from '../shell/data/questionShapes';
import { useBookmarkedQuestionsStore, useLikedQuestionsStore } from '../shell/stores/idMaps';
import { useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { Question } from './card/Question';
import { useQuestionList } from './useQuestionList';

/**
 * Wrapped in memo below, which compares props by identity: an entry that is copied on each render
 * of the list would be drawn again each time.
 */
function Row({ entry, source }: { entry: IFeedEntry; source: string }) {
  const list = useQuestionList(source);
  // A banner has no id, yet the store hooks below must run in the same order for either kind of
  // entry. The blank key keeps those calls valid, and the branch for banners has to stay after
  // them.
  const id = 'banner' in entry ? '' : entry.id;
  const isLiked = useLikedQuestionsStore(({ likedQuestions }) => likedQuestions[id] === true);
  const isBookmarked = useBookmarkedQuestionsStore(({ bookmarkedQuestions }) => bookmarkedQuestions[id] === true);
  const categoryImageMap = useDynamicConfigStore(({ dynamicConfig }) => dynamicConfig?.categoryImages);
  if ('banner' in entry)
    return <ExpertsBanner banner={entry.banner} onBannerPress={list.onBannerPress(entry.banner)} />;
  // The card gets the handlers as they are and passes the question to them itself, while the
  // banner's handler above is already bound to its banner.
  return (
    <Question
      question={entry}
      categoryImageMap={categoryImageMap}
      isLiked={isLiked}
      isBookmarked={isBookmarked}
      onQuestionClick={list.handleQuestionClick}
      onLikePress={list.handleLikePress}
      onBookmarkPress={list.handleBookmarkPress}
      onReplyPress={list.handleReplyPress}
    />
  );
}

/** Reads its own flags, so that a like draws no other row of a long list again. */
export const QuestionRow = memo(Row);
