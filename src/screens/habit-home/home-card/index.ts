export { HabitHomePageCardList } from './action-cards/HabitHomePageCardList';
export { HabitHomePage } from './HabitHomePage';
export { HabitHomePageContainer } from './HabitHomePageContainer';
