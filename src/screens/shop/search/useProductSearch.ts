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
  const [hasFailed, setHasFailed] = useState(false);
  const [retries, setRetries] = useState(0);

  useEffect(() => {
    if (!query) return undefined;
    let isLatest = true;
    const settle = (result?: typeof answer) => {
      if (!isLatest) return;
      setAnswer(result);
      setHasFailed(!result);
    };
    client.search({ indexName: BRAND_CONFIG.ALGOLIA_SEARCH_INDEX, query }).then(
      ({ hits }) => settle({ query, hits }),
      (error: unknown) => {
        // The request holds what the customer typed, which may tell of their health.
        logError(new Error(error instanceof Error ? error.message : 'Failed'), { context: 'product search' });
        settle();
      },
    );
    return () => {
      isLatest = false;
    };
  }, [query, retries]);

  function refine(text: string): void {
    setQuery(text);
    if (text) return;
    setAnswer(undefined);
    setHasFailed(false);
  }

  function retry(): void {
    setHasFailed(false);
    setRetries((count) => count + 1);
  }

  const hasFoundNothing = answer?.query === query && answer.hits.length === 0;
  return { query, refine, retry, hits: answer?.hits ?? NO_HITS, hasFoundNothing, hasFailed };
}
