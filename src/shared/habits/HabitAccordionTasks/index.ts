export { HabitAccordionTasksList } from './HabitAccordionTasksList';
export { HabitAccordionTasksProgress } from './HabitAccordionTasksProgress';
export { type IHabitAccordionTasksListProps, type IHabitAccordionTasksProgressProps, progressBlock } from './shape';
export { type IShowMoreTaskProps, ShowMoreTask } from './ShowMoreTask';
