export { EntryPointGridContainer as default } from './EntryPointGridContainer';
