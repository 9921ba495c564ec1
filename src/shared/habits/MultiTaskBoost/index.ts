export { MultiTaskBoost } from './MultiTaskBoost';
export { MultiTaskBoostContainer } from './MultiTaskBoostContainer';
