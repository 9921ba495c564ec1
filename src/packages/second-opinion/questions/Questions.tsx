import { View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { useQuestionsData } from '../shell/data/questionLists';
import { FailureView } from '../shell/FailureView';
import { useQuestionFiltersStore } from '../shell/stores/useQuestionFiltersStore';
import { QuestionFab } from './QuestionFab';
import { QuestionListing } from './QuestionListing';
import { generateStyles } from './Questions.styles';
import { QuestionsFilters } from './QuestionsFilters';
import { QuestionsLoading } from './QuestionsLoading';
import { QuestionsSearch } from './QuestionsSearch';

function useQuestions({ isActive }: { isActive: boolean }) {
  const filters = useQuestionFiltersStore((state) => state.filters);
  const [feed, { fetchNextPage, refetch }] = useQuestionsData({ filters, disabled: !isActive });
  return { ...feed, refetch, handleLoadMore: () => feed.hasNextPage && fetchNextPage() };
}

/** The community's front page. */
export function Questions({ isActive }: { isActive: boolean }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { data, isLoading, error, refetch, handleLoadMore } = useQuestions({ isActive });
  const questions = data?.questions ?? [];
  return (
    <View style={styles.tab}>
      <View style={styles.header}>
        <QuestionsFilters />
        <QuestionsSearch />
      </View>
      {isLoading && <QuestionsLoading />}
      {(error || data) && questions.length === 0 && (
        <FailureView title={error ? error.message : 'No questions here yet'} onRetry={refetch} />
      )}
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
