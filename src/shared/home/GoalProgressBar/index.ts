export { GoalProgressBarContainer } from './GoalProgressBarContainer';
