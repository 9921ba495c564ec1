export { HabitDailyThought } from './HabitDailyThought';
export { HabitUserProfile } from './HabitUserProfile';
export { HabitUserTaskRecordGrid } from './HabitUserTaskRecordGrid';
