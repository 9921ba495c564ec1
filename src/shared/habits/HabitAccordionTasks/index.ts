export { HabitAccordionTasksList } from './HabitAccordionTasksList';
export { HabitAccordionTasksProgress } from './HabitAccordionTasksProgress';
export { type IHabitAccordionTasksListProps, progressBlock } from './shape';
