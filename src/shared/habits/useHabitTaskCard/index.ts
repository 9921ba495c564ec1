export { type ITaskListActions, useHabitTaskCard } from './useHabitTaskCard';
