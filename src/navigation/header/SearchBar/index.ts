export { NewSearchBar } from './NewSearchBar';
