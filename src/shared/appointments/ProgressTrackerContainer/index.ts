export { ProgressTrackerContainer } from './ProgressTrackerContainer';
