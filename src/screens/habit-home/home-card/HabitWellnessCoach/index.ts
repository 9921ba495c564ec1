export { HabitWellnessCoach } from './HabitWellnessCoach';
