import { HabitHomePageCardList, type IHabitHomePageCardListProps } from './HabitHomePageCardList';
import { HairLossCardGrid, type IHairLossCardGridProps } from './HairLossCardGrid';

/** The cards that each start one action of a habit. */
export function HabitTasks(props: IHabitHomePageCardListProps & IHairLossCardGridProps) {
  return props.showInGrid ? <HairLossCardGrid {...props} /> : <HabitHomePageCardList {...props} />;
}
