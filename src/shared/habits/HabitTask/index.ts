export { EState } from './EState';
export { type HabitTask, habitTask } from './shape';
