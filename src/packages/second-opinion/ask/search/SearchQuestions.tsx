import { useEffect, useState } from 'react';

import { record, text } from '@/core/shape';
import type { IScreenProps } from '@/navigation/routeTable';

import { QuestionListing } from '../../questions/QuestionListing';
import { useQuestionsAnalytics } from '../../shell/analytics/useQuestionsAnalytics';
import { AppLayoutLocal } from '../../shell/AppLayoutLocal';
import { BackBar } from '../../shell/BackBar';
import { FailureView } from '../../shell/FailureView';
import { GO_BACK, useActions } from '../../shell/useActions';
import { EmptyResults } from './EmptyResults';
import { SearchBar } from './SearchBar';
import { useHits } from './useHits';
import { type Search, useSearch } from './useSearch';

export const searchParams = record({ source: text });

function SearchBox({ search }: { search: Search }) {
  const [typed, setTyped] = useState('');
  const { hits, hasFoundNothing, hasFailed, retry } = useHits(search, typed);
  return (
    <>
      <SearchBar searchTerm={typed} onChangeText={setTyped} onSubmit={retry} />
      {hasFailed && <FailureView onRetry={retry} />}
      {typed !== '' && hasFoundNothing && <EmptyResults />}
      {hits.length > 0 && <QuestionListing questions={hits} source="search" />}
    </>
  );
}

function SearchQuestions({ route }: IScreenProps) {
  const search = useSearch();
  const { genericActionHandler } = useActions();
  const { trackSearchViewed } = useQuestionsAnalytics();
  const source = searchParams(route.params)?.source ?? '';
  useEffect(() => trackSearchViewed(source), [source, trackSearchViewed]);
  return search ? <SearchBox search={search} /> : <BackBar onBack={() => genericActionHandler(GO_BACK)} />;
}

export const SearchQuestionsScreen = (props: IScreenProps) => (
  <AppLayoutLocal hideHeader>
    <SearchQuestions {...props} />
  </AppLayoutLocal>
);
