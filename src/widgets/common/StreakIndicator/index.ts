export { StreakIndicatorContainer as default } from './StreakIndicatorContainer';
