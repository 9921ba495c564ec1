export { HabitCompletedTasksCountProvider, useHabitCompletedTasksCount } from './HabitCompletedTasksCount';
