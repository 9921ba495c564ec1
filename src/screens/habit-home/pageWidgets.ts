/*
 * Maps the habit card's widget name to its component, imported lazily from its module.
 */
import { lazyWidget } from '@/widgets/lazyWidget';
import type { IPageWidgets } from '@/widgets/widgetTable';

export const pageWidgets: IPageWidgets = {
  CommonWidgetMap: {
    HABIT_CARD: lazyWidget(() => import('./home-card').then(({ HabitHomePageContainer }) => HabitHomePageContainer)),
  },
};
