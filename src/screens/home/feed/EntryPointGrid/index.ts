export { EntryPointGridContainer } from './EntryPointGridContainer';
