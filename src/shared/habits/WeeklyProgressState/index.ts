export { weeklyProgressStateList } from './shape';
export { WeeklyProgressStateList } from './WeeklyProgressStateList';
