export { HabitTaskCard } from './HabitTaskCard';
export type { IHabitPageActions, IHabitPageContext } from './types';
