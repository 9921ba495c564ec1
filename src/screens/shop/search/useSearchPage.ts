/*
 * Supplies the search screen with what surrounds the hits, and with the handlers for presses on
 * chips, cards, banner and cart. The caller passes in the query in force and whether it came from
 * a chip; the hook itself keeps the term and the chip's place. From these it derives one query
 * text and one tag position, which both the delayed search report and the events for cards use.
 * The texts and recommendations come from the trending answer, with fallbacks while there is none.
 */
import { useQuery } from '@tanstack/react-query';
import { debounce } from 'es-toolkit';
import { useEffect, useState } from 'react';

import { useAppActions } from '@/actions';
import { imageUrl } from '@/config/origins';
import { useHeaderActions } from '@/navigation/hooks';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import { useActionsMapper } from '@/widgets/runtime';

import type { IFoundProduct } from './SearchProductCard';
import { trendingQuery } from './trending';

const SOURCE = 'Search';
/** Milliseconds for which a search must stand to count as one. */
const SETTLING_TIME = 1500;
const HEADING = { title: 'SMALL', topMargin: 12, titleBottomMargin: 8 };

interface ISearchPage {
  /** What is being searched for; it follows the typed text a moment later. */
  query: string;
  /** The text came from a trending chip. */
  isTagUsed: boolean;
  from?: string;
  source?: string;
}

/** Sent for a search that the customer leaves at once, too. */
function useSearchReport({ query, from = '', source = '' }: ISearchPage, queryText: string, tagPosition: number) {
  // Kept in state so that all renders share one timer. A debounced function made anew in each
  // render would have its own timer, and each keystroke would be reported.
  const [whenSettled] = useState(() => debounce((report: () => void) => report(), SETTLING_TIME));
  useEffect(() => {
    // The reports have always counted the letters here, not the hits.
    const search = { resultCount: query.length, tagPosition, cardPosition: -1, query: queryText, from, source };
    // A later call replaces a waiting one: after "o", "on" and "oni" in quick succession, only the
    // report for "oni" runs. No cleanup cancels the timer, so a waiting report outlives the
    // screen.
    whenSettled(() => analytics.trigger(EVENT_MAP.SEARCH_USED, search));
  }, [whenSettled, query, queryText, tagPosition, from, source]);
}

export function useSearchPage(page: ISearchPage) {
  const { query, isTagUsed } = page;
  const [searchTerm, setSearchTerm] = useState('');
  const [chipPosition, setChipPosition] = useState(-1);
  const { data: answer } = useQuery(trendingQuery);
  const standard = useActionsMapper();
  const { handleAppActions } = useAppActions();
  const { handleHeaderActions } = useHeaderActions();

  // "Hair fall" from a chip is reported as "tag_Hair fall". When the chip is taken back the term
  // is empty and stays so, without a bare prefix.
  const queryText = isTagUsed ? searchTerm && `tag_${searchTerm}` : query;
  // Counted from 1, so the chip at index 2 is 3; typed text gives -1.
  const tagPosition = isTagUsed ? chipPosition + 1 : -1;
  useSearchReport(page, queryText, tagPosition);
  // Cards hand over an index counted from 0, while the events count from 1: the first card is
  // reported as 1.
  const placeOf = (position: number) => ({ cardPosition: position + 1, query: queryText, tagPosition });

  // Without an answer, still under way or failed, both texts are undefined and the page works on.
  const { title, subtitle } = answer?.noSearchResultsConfig ?? {};
  return {
    state: {
      searchTerm,
      trendings: answer?.trending ?? [],
      recommendedProducts: answer?.recommendedProducts ?? [],
      trendingTitleConfig: { title: 'Trending', leadingImage: imageUrl('trending'), config: HEADING },
      emptySearchConfig: { title, subtext: subtitle, config: HEADING },
      searchPlaceHolderText: answer?.searchPlaceholderText ?? '',
      outOfStockProduct: answer?.outOfStockProduct,
      bannerConfigFromResponse: answer?.bannerConfig,
    },
    actions: {
      onSearchInputChange: setSearchTerm,
      handleCartClick: () => handleHeaderActions('CART'),
      onTrendingSearchItemSelect(term: string, position = -1): void {
        setSearchTerm(term);
        setChipPosition(position);
      },
      onProductCardClick: (product: IFoundProduct, position: number): void => {
        // `source` stands last because the product brings a `source` of its own, which must not
        // win here.
        analytics.trigger(EVENT_MAP.SEARCH_PDP, { ...product, ...placeOf(position), source: SOURCE });
        standard.onProductCardClick(product, SOURCE);
      },
      onAddToCart: (product: IFoundProduct, position: number): void => {
        // Runs before the search's own event, so the common one comes first.
        standard.onAddToCart({ ...product }, SOURCE);
        // Besides the one that every add sends: this one knows the positions.
        analytics.trigger(EVENT_MAP.ADD_TO_CART_CLICK, {
          analyticsProperties: placeOf(position),
          product,
          source: SOURCE,
        });
      },
      onBannerPress: () => handleAppActions(answer?.bannerConfig?.cta),
    },
  };
}
