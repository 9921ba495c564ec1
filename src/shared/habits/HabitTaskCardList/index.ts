export { HabitTaskCardList } from './HabitTaskCardList';
