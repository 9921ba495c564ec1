export { ProgressTrackerContainer } from './ProgressTrackerContainer';
export { getNewUrl, useProgressTracker } from './useProgressTracker';
