export { StreakIndicatorContainer } from './StreakIndicatorContainer';
