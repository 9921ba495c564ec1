import { useMemo, useState } from 'react';

import type { IProductPageContent } from './shape';

const FAQS_AT_FIRST = 3;
const NO_FAQS: IProductPageContent['faqs'] = [];

/** The context that a product's page and its preview make of their answer. Key its user by the product. */
export function usePageContent(page: IProductPageContent | null | undefined) {
  const [showsAllFaqs, setShowsAllFaqs] = useState(false);
  const allFaqs = page?.faqs ?? NO_FAQS;
  const loadMoreFaqs = !showsAllFaqs && allFaqs.length > FAQS_AT_FIRST;
  // A new list would reach every section of the page.
  const faqs = useMemo(() => (loadMoreFaqs ? allFaqs.slice(0, FAQS_AT_FIRST) : allFaqs), [allFaqs, loadMoreFaqs]);
  return {
    context: {
      product: page?.product,
      category: page?.product.category ?? 'hair',
      firstFoldContent: page?.firstFoldContent,
      firstFoldImages: page?.images,
      faqs,
      loadMoreFaqs,
      showProductPricing: true,
    },
    onFaqLoadMore: () => setShowsAllFaqs(true),
  };
}
