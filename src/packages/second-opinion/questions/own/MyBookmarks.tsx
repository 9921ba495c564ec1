import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';

import { pathTo } from '@/core/navigation/pathTo';
import { SCREENS } from '@/core/navigation/screenNames';

import { useQuestionsAnalytics } from '../../shell/analytics/useQuestionsAnalytics';
import { AppLayoutLocal } from '../../shell/AppLayoutLocal';
import { useBookmark } from '../../shell/data/questionLists';
import { FailureView } from '../../shell/FailureView';
import { useBookmarkedQuestionsStore } from '../../shell/stores/idMaps';
import { useActions } from '../../shell/useActions';
import { QuestionListing } from '../QuestionListing';
import { NothingHere } from './NothingHere';

function useMyBookmarks() {
  const flags = useBookmarkedQuestionsStore((state) => state.bookmarkedQuestions);
  // One that is taken off stays, so that it can be set again.
  const ids = Object.keys(flags)
    .map((id) => Number.parseInt(id, 10))
    .filter(Number.isInteger);
  const [{ data, isLoading, error }, { refetch }] = useBookmark(ids);
  const { trackMyBookmarksViewed } = useQuestionsAnalytics();

  const askAnew = useEffectEvent(() => {
    if (ids.length > 0) void refetch();
  });
  // One that is taken off changes no id.
  useEffect(() => askAnew(), [flags]);

  useEffect(() => {
    if (data) trackMyBookmarksViewed();
  }, [data, trackMyBookmarksViewed]);

  return { bookmarkedQuestions: data?.bookmarks ?? [], isLoading, error, refetch };
}

function EmptyBookmarks() {
  const { genericActionHandler } = useActions();
  const params = pathTo(SCREENS.SECOND_OPINION, { screen: 'questions' });
  return (
    <NothingHere
      label="Discover Expert Opinions"
      onPress={() => genericActionHandler({ actionName: 'APP_NAV', params })}
    />
  );
}

function MyBookmarks() {
  const { bookmarkedQuestions, isLoading, error, refetch } = useMyBookmarks();
  if (isLoading || bookmarkedQuestions.length > 0) {
    return (
      <QuestionListing
        source="bookmarks"
        questions={bookmarkedQuestions}
        isLoading={isLoading}
        // Without one a phone draws no spinner. A pull itself does nothing.
        onRefetch={noop}
      />
    );
  }
  return error ? <FailureView onRetry={refetch} /> : <EmptyBookmarks />;
}

export const MyBookmarksScreen = () => (
  <AppLayoutLocal title="My Bookmarks">
    <MyBookmarks />
  </AppLayoutLocal>
);
