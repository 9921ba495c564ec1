import { useEffect, useState } from 'react';

import { BRAND_CONFIG } from '@/config/brand';
import { SEARCH_ORIGIN } from '@/config/origins';
import { logError } from '@/core/errors/logError';
import { createSearchClient, type IHit } from '@/platform/search';

const client = createSearchClient({
  applicationId: BRAND_CONFIG.ALGOLIA_APPLICATION_ID,
  apiKey: BRAND_CONFIG.ALGOLIA_SEARCH_API_KEY,
  origin: SEARCH_ORIGIN,
});

const NO_HITS: readonly IHit[] = [];

/** The first page of hits for a query. Those of the one before stay until it is answered, so the list doesn't flicker. */
export function useProductSearch() {
  const [query, setQuery] = useState('');
  const [answer, setAnswer] = useState<{ query: string; hits: readonly IHit[] }>();

  useEffect(() => {
    if (!query) return undefined;
    let isLatest = true;
    client.search({ indexName: BRAND_CONFIG.ALGOLIA_SEARCH_INDEX, query }).then(
      ({ hits }) => isLatest && setAnswer({ query, hits }),
      (error: unknown) => {
        // The request holds what the customer typed, which may tell of their health.
        logError(new Error(error instanceof Error ? error.message : 'Failed'), { context: 'product search' });
        if (isLatest) setAnswer(undefined);
      },
    );
    return () => {
      isLatest = false;
    };
  }, [query]);

  function refine(text: string): void {
    setQuery(text);
    if (!text) setAnswer(undefined);
  }

  const hasFoundNothing = answer?.query === query && answer.hits.length === 0;
  return { query, refine, hits: answer?.hits ?? NO_HITS, hasFoundNothing };
}
