export { TrendingSearch } from './TrendingSearch';
