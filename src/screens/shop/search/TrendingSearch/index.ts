export { TrendingChip } from './TrendingChip';
export { type ITrendingSearchProps, TrendingSearch } from './TrendingSearch';
