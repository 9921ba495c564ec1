export { type ISearchBarProps, SearchBar } from './SearchBar';
