export { HabitHomePageCard, type IHabitHomePageCardProps } from './action-cards/HabitHomePageCard';
export { HabitHomePageCardList, type IHabitHomePageCardListProps } from './action-cards/HabitHomePageCardList';
export { HairLossCard, type IHairLossCardProp } from './action-cards/HairLossCard';
export { HairLossCardGrid, type IHairLossCardGridProps } from './action-cards/HairLossCardGrid';
export { HabitHomePage, type IHabitHomePageProps } from './HabitHomePage';
export { HabitHomePageContainer } from './HabitHomePageContainer';
export { HabitRewards, type IHabitRewardsListProps } from './HabitRewards';
export { HabitTrackerButton, type IHabitTrackerButtonProps } from './HabitTrackerButton';
export { HabitWelcomeHeader, type IHabitWelcomeHeaderProps } from './HabitWelcomeHeader';
