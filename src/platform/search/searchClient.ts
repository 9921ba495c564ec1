import axios from 'axios';
import { isPlainObject } from 'es-toolkit';

/** A record of an index. Its own fields are for whoever asked to check. */
export interface IHit extends Readonly<Record<string, unknown>> {
  /** The search that found it. */
  readonly __queryID?: string;
  /** Among all results of that search, counted from 1. */
  readonly __position: number;
}

interface ISearchResult {
  hits: readonly IHit[];
  queryID?: string;
  nbPages: number;
}

export interface ISearchClient {
  /** Pages count from 0. A failure rejects. */
  search: (question: { indexName: string; query: string; page?: number }) => Promise<ISearchResult>;
}

interface ISearchSettings {
  applicationId: string;
  /** The one that can only search. */
  apiKey: string;
  origin: string;
}

/** Milliseconds. */
const TIME_LIMIT = 10_000;
/** Unless the index says otherwise. */
const HITS_PER_PAGE = 20;

function readResult(answer: unknown, page: number): ISearchResult {
  const result: unknown = isPlainObject(answer) && Array.isArray(answer.results) && answer.results[0];
  if (!isPlainObject(result) || !Array.isArray(result.hits)) throw new Error('The search gave no results.');
  const queryID = typeof result.queryID === 'string' ? result.queryID : undefined;
  const first = page * (typeof result.hitsPerPage === 'number' ? result.hitsPerPage : HITS_PER_PAGE) + 1;
  return {
    hits: result.hits.flatMap((hit: unknown, place) =>
      isPlainObject(hit) ? [{ ...hit, __queryID: queryID, __position: first + place }] : [],
    ),
    queryID,
    nbPages: typeof result.nbPages === 'number' ? result.nbPages : page + 1,
  };
}

/** Asks the search service (Algolia) by plain requests: those of the HTTP core would hand it the customer's login. */
export function createSearchClient({ applicationId, apiKey, origin }: ISearchSettings): ISearchClient {
  const headers = { 'X-Algolia-Application-Id': applicationId, 'X-Algolia-API-Key': apiKey };
  return {
    async search({ indexName, query, page = 0 }) {
      const requests = [{ indexName, query, page, clickAnalytics: true, analytics: true }];
      const { data } = await axios.post(
        `${origin}/1/indexes/*/queries`,
        { requests },
        { headers, timeout: TIME_LIMIT },
      );
      return readResult(data, page);
    },
  };
}
