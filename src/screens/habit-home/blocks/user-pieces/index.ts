export { HabitDailyThought, type IHabitDailyThoughtProps } from './HabitDailyThought';
export { HabitUserProfile, type IHabitUserProfileProps } from './HabitUserProfile';
export {
  HabitUserTaskRecord,
  HabitUserTaskRecordGrid,
  type IHabitUserTaskRecordGridProps,
  type IHabitUserTaskRecordProps,
} from './HabitUserTaskRecordGrid';
