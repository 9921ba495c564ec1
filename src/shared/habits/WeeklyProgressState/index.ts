export { weeklyProgressStateList } from './shape';
export { WeeklyProgressState } from './WeeklyProgressState';
export { WeeklyProgressStateList } from './WeeklyProgressStateList';
