export { HabitTaskCardListWidget } from './HabitTaskCardListWidget';
