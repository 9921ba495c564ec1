export { HabitCompletedTasksCountProvider, useHabitCompletedTasksCount } from './HabitCompletedTasksCount';
export { startHabitReminders } from './startHabitReminders';
