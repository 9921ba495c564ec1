/*
 * Puts the front page together: filters and search on top, then the placeholder, the list with its
 * button, or an error. The filters reach the feed through their store and not through props, so a
 * choice in the filter bar changes what is asked for here. The feed is only active while the
 * screen has focus and its tab is chosen.
 */
import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { useQuestionsData } from '../shell/data/questionLists';
import { useQuestionFiltersStore } from '../shell/stores/useQuestionFiltersStore';
import { QuestionFab } from './QuestionFab';
import { QuestionListing } from './QuestionListing';
import { generateStyles } from './Questions.styles';
import { QuestionsFilters } from './QuestionsFilters';
import { QuestionsLoading } from './QuestionsLoading';
import { QuestionsSearch } from './QuestionsSearch';

function useQuestions({ isActive }: { isActive: boolean }) {
  // Written by the filter bar, so this page is drawn again with each new choice.
  const filters = useQuestionFiltersStore((state) => state.filters);
  // A feed that has failed is asked for again when the customer returns to it.
  const disabled = !useIsFocused() || !isActive;
  const [feed, { fetchNextPage, refetch }] = useQuestionsData({ filters, disabled });
  // Without a next page the call ends in false and asks for nothing, so the list may report its
  // end as often as it likes.
  return { ...feed, refetch, handleLoadMore: () => feed.hasNextPage && fetchNextPage() };
}

/** The community's front page. */
export function Questions({ isActive }: { isActive: boolean }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { data, isLoading, error, refetch, handleLoadMore } = useQuestions({ isActive });
  // Before the first answer there is no data, and the empty list keeps the list and the button
  // away.
  const questions = data?.questions ?? [];
  // The error takes the whole page only if there is nothing to show. If a later request fails, the
  // questions already loaded stay on screen.
  if (error && !data) {
    return (
      <Typography variant="body-base-regular" style={styles.error}>
        {error.message}
      </Typography>
    );
  }
  return (
    <View style={styles.tab}>
      <View style={styles.header}>
        <QuestionsFilters />
        <QuestionsSearch />
      </View>
      {isLoading && <QuestionsLoading />}
      {questions.length > 0 && (
        <>
          <QuestionListing
            source="home-doctor-listing"
            questions={questions}
            contentContainerStyle={styles.list}
            onLoadMore={handleLoadMore}
            onRefetch={refetch}
          />
          <QuestionFab />
        </>
      )}
    </View>
  );
}
