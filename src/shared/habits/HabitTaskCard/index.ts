export { HabitTaskCard } from './HabitTaskCard';
export type { IHabitPageActions, IHabitPageContext, IHabitTaskCardProps } from './types';
