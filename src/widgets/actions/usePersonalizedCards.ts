/*
 * Binds three reports to one page name and hands out the same three until that name changes, so
 * they can serve as props or dependencies without causing new renders.
 */
import { useMemo } from 'react';

import { analytics, EVENT_MAP } from '@/utils/analytics';

interface IRecommendation {
  /** Names the card or block. */
  from?: string;
}

interface IRecommendationBlock extends IRecommendation {
  diagnosis?: string;
  productIds?: readonly string[];
}

const createReports = (entryPoint: string) => ({
  onPersonalizedCardClick: ({ from }: IRecommendation) =>
    analytics.trigger(EVENT_MAP.PERSONALIZED_CARD_CLICKED, { cardName: from, entryPoint }),
  onPersonalizedCardView: ({ from }: IRecommendation) =>
    analytics.trigger(EVENT_MAP.PERSONALIZED_CARD_VIEWED, { cardName: from, entryPoint }),
  // Can be called with nothing at all: the event then still carries each field, as an empty string
  // or an empty list.
  onPersonalizedComponentView: ({ from = '', diagnosis = '', productIds = [] }: IRecommendationBlock = {}) =>
    analytics.trigger(EVENT_MAP.RECOMMENDEDATIONS_VIEWED, { type: from, productIds, diagnosis, page: entryPoint }),
});

/** Reports what customers do with recommendations. The operations stay the same for one page. */
export const usePersonalizedCards = ({ entryPoint = '' }: { entryPoint?: string } = {}) =>
  useMemo(() => createReports(entryPoint), [entryPoint]);
