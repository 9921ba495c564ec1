export { HabitWellnessCoach, type IHabitWellnessCoachProps } from './HabitWellnessCoach';
