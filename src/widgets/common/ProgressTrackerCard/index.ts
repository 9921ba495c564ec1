export { type IProgressTrackerCardProps, ProgressTrackerCard as default } from './ProgressTrackerCard';
