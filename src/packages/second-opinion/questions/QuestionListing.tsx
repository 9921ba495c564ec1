import { FlatList, type FlatListProps } from 'react-native';

import type { IFeedEntry } from '../shell/data/questionShapes';
import { QuestionRow } from './QuestionRow';

interface IQuestionListingProps extends Pick<FlatListProps<IFeedEntry>, 'onScroll' | 'contentContainerStyle'> {
  questions: readonly IFeedEntry[];
  /** Names the list to the question that it opens. */
  source: string;
  isLoading?: boolean;
  onLoadMore?: () => unknown;
  /** Without it the list can't be pulled. */
  onRefetch?: () => unknown;
}

export function QuestionListing({
  questions,
  source,
  isLoading = false,
  onLoadMore,
  onRefetch,
  ...list
}: IQuestionListingProps) {
  return (
    <FlatList
      {...list}
      testID="questionListing"
      data={questions}
      keyExtractor={(entry, place) => ('banner' in entry ? `banner ${place}` : String(entry.id))}
      renderItem={({ item }) => <QuestionRow entry={item} source={source} />}
      initialNumToRender={5}
      // A whole page of cards at once is a visible stutter.
      maxToRenderPerBatch={2}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      refreshing={isLoading}
      onRefresh={onRefetch && (() => void onRefetch())}
      onEndReachedThreshold={0.3}
      onEndReached={() => void onLoadMore?.()}
    />
  );
}
