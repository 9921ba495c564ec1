export { createSearchClient, type IHit } from './searchClient';
