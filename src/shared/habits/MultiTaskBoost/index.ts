export { MultiTaskBoostContainer } from './MultiTaskBoostContainer';
