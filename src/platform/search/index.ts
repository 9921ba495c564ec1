export { createSearchClient, type IHit, type ISearchClient, type ISearchResult } from './searchClient';
