import { useMemo } from 'react';

import { searchOriginOf } from '@/config/origins';
import { list } from '@/core/shape';
import { createSearchClient } from '@/platform/search';

import { type QuestionItem, questionItem } from '../../shell/data/questionShapes';
import { getConfig, useDynamicConfigStore } from '../../shell/stores/useDynamicConfigStore';

export type Search = (query: string, options?: { page?: number }) => Promise<readonly QuestionItem[]>;

interface ISearchOverrides {
  algoliaId?: string;
  algoliaKey?: string;
  algoliaIndex?: string;
}

const questionHits = list(questionItem);

/** Searches the community's questions; absent without credentials. Another function means another search. */
export function useSearch({ algoliaId, algoliaKey, algoliaIndex }: ISearchOverrides = {}): Search | undefined {
  const credentials = useDynamicConfigStore(getConfig)?.credentials;
  const applicationId = algoliaId ?? credentials?.algoliaAppId;
  const apiKey = algoliaKey ?? credentials?.algoliaApiKey;
  const indexName = algoliaIndex ?? credentials?.algoliaIndexName;
  return useMemo<Search | undefined>(() => {
    if (!applicationId || !apiKey || !indexName) return undefined;
    const client = createSearchClient({ applicationId, apiKey, origin: searchOriginOf(applicationId) });
    return async (query, options) => questionHits((await client.search({ ...options, indexName, query })).hits) ?? [];
  }, [applicationId, apiKey, indexName]);
}
