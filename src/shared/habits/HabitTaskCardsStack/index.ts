export { HabitTaskCardsStack } from './HabitTaskCardsStack';
export { habitTaskCardsStack } from './shape';
