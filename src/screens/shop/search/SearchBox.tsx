import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView } from 'react-native';

import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import Section from '@/lumo/src/components/common/Section';
import { useCartStore } from '@/stores/cart';
import { analytics } from '@/utils/analytics';

import { InfiniteHits } from './InfiniteHits';
import { SearchBanner } from './SearchBanner';
import { SearchBar } from './SearchBar';
import { SearchProductCard } from './SearchProductCard';
import { LIST_HEADING, UNDER_KEYBOARD } from './SearchProductCardsList';
import { TrendingSearch } from './TrendingSearch';
import { useProductSearch } from './useProductSearch';
import { useSearchPage } from './useSearchPage';

interface ISearchBoxProps {
  isCartUpdating: boolean;
  updatingItemId: string;
  goBack: () => void;
  /** The page that the customer came from, and what they pressed there. */
  from?: string;
  source?: string;
}

/** Milliseconds without a keystroke after which the text is searched for. */
const TYPING_PAUSE = 100;

export function SearchBox({ isCartUpdating, updatingItemId, goBack, from, source }: ISearchBoxProps) {
  const cartItems = useCartStore(({ cart }) => cart.totalItems);
  const { query, refine, retry, hits, hasFoundNothing, hasFailed } = useProductSearch();
  const [isTagUsed, setIsTagUsed] = useState(false);
  const { state, actions } = useSearchPage({ query, isTagUsed, from, source });
  const { searchTerm, trendings, recommendedProducts } = state;

  const search = useEffectEvent(refine);
  useEffect(() => {
    if (searchTerm === query) return undefined;
    analytics.push({ searchTerm });
    const timer = setTimeout(() => search(searchTerm), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [searchTerm, query]);

  function onTrendingSearchItemSelect(term: string, position: number) {
    setIsTagUsed(true);
    actions.onTrendingSearchItemSelect(term, position);
  }

  const { onSearchInputChange, onProductCardClick, onAddToCart } = actions;
  const forCards = {
    isCartUpdating,
    updatingItemId,
    outOfStockProduct: state.outOfStockProduct,
    actions: { onProductCardClick, onAddToCart },
  };
  return (
    <>
      <SearchBar
        searchTerm={searchTerm}
        cartItems={cartItems}
        searchPlaceHolderText={state.searchPlaceHolderText}
        actions={{
          onSearchInputChange,
          setIsTagUsed,
          onBackPressed: goBack,
          onCartIconClicked: actions.handleCartClick,
        }}
      />
      {hits.length > 0 ? (
        <InfiniteHits hits={hits} {...forCards} />
      ) : (
        <ScrollView {...UNDER_KEYBOARD} contentContainerStyle={{ flexGrow: 1 }}>
          {hasFailed && <LoadFailure onRetry={retry} />}
          {trendings.length > 0 && (
            <Section {...(hasFoundNothing ? state.emptySearchConfig : state.trendingTitleConfig)}>
              <TrendingSearch data={trendings} actions={{ onTrendingSearchItemSelect }} />
            </Section>
          )}
          <SearchBanner asset={state.bannerConfigFromResponse?.asset} onPress={actions.onBannerPress} />
          {recommendedProducts.length > 0 && (
            <Section title="Recommended Products" config={LIST_HEADING}>
              {recommendedProducts.map((product, index) => (
                <SearchProductCard key={product.urlKey} {...product} {...forCards} index={index} />
              ))}
            </Section>
          )}
        </ScrollView>
      )}
    </>
  );
}
