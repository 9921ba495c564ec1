import { useNavigation } from '@react-navigation/native';
import { useMemo, useState } from 'react';

import { SCREENS } from '@/core/navigation/screenNames';
import { text } from '@/core/shape';
import type { IProductPageActions } from '@/shared/product/productPage';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { type ListingsPage, withListingsCut } from './withListingsCut';

/** Unfolds the page's reviews and questions, which come whole with it, step by step. */
export function useListings(page?: ListingsPage) {
  const { navigate } = useNavigation();
  const [steps, setSteps] = useState<Readonly<Record<string, number>>>({});
  // A new entry would have its listing drawn again.
  const pageData = useMemo(() => page && withListingsCut(page, steps), [page, steps]);
  return {
    pageData,
    actions: {
      onLoadMoreClick(section) {
        analytics.trigger(EVENT_MAP.LOAD_MORE_CLICKED, { tab: section });
        setSteps((taken) => ({ ...taken, [section]: (taken[section] ?? 0) + 1 }));
      },
      onViewAllClick: ({ url }) => navigate(SCREENS.WEBPAGE, { url: text(url) }),
    } satisfies Partial<IProductPageActions>,
  };
}
