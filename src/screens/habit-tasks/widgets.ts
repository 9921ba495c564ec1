import { lazyWidget } from '@/widgets/lazyWidget';
import type { IWidgetTable } from '@/widgets/widgetTable';

export const widgets: IWidgetTable = {
  HABIT_TASKS: lazyWidget(() =>
    import('@/shared/habits/HabitTaskCardList').then(({ HabitTaskCardList }) => HabitTaskCardList),
  ),
  HABIT_TASKS_ANYWHERE: lazyWidget(() =>
    import('./HabitTaskCardListWidget').then(({ HabitTaskCardListWidget }) => HabitTaskCardListWidget),
  ),
  BOOST_TASKS: lazyWidget(() =>
    import('@/shared/habits/MultiTaskBoost').then(({ MultiTaskBoostContainer }) => MultiTaskBoostContainer),
  ),
  PROGRESS_CARD: lazyWidget(() =>
    import('@/shared/habits/HabitAccordionTasks').then(({ HabitAccordionTasksList }) => HabitAccordionTasksList),
  ),
  PROGRESS_HEADER: lazyWidget(() =>
    import('@/shared/habits/CircularProgress').then(({ CircularProgressHeader }) => CircularProgressHeader),
  ),
  PROGRESS_RING: lazyWidget(() =>
    import('@/shared/habits/CircularProgress').then(({ CircularProgressAndText }) => CircularProgressAndText),
  ),
};
