import { useEventSwitchActionsHook } from '@/widgets/actions';
import type { PageActions } from '@/widgets/types';

import { HabitHomePage } from './HabitHomePage';

/** The card on a page that keeps its widgets' data apart. It runs its presses by itself. */
export function HabitHomePageContainer({ actions: page, ...card }: { actions?: PageActions }) {
  const [{ context }, own] = useEventSwitchActionsHook();
  const actions = { ...own, ...page, onCtaClick: own.onCtaClick };
  return <HabitHomePage {...card} dynamicState={context} actions={actions} />;
}

HabitHomePageContainer.actions = HabitHomePage.actions;
