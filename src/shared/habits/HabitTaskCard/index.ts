export { HabitTaskCard } from './HabitTaskCard';
export type { IHabitPageActions } from './types';
