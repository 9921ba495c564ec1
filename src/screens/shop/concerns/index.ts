export { ConcernSelector, type IConcernSelectorProps } from './ConcernSelector';
