import type { IHit } from '@/platform/search';

import { type ISearchProductCardsListProps, SearchProductCardsList } from './SearchProductCardsList';
import { useSearchHitMapping } from './useSearchHitMapping';

interface IInfiniteHitsProps extends Omit<ISearchProductCardsListProps, 'data'> {
  hits: readonly IHit[];
}

export function InfiniteHits({ hits, ...list }: IInfiniteHitsProps) {
  const { mappedHits } = useSearchHitMapping(hits);
  // The hits of another search begin at the top.
  return <SearchProductCardsList key={mappedHits[0]?.queryId} {...list} data={mappedHits} />;
}
