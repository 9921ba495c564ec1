export { GoalProgressBarContainer as default } from './GoalProgressBarContainer';
