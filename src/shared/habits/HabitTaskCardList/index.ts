export { HabitTaskCardList } from './HabitTaskCardList';
export { habitTaskCardList } from './shape';
