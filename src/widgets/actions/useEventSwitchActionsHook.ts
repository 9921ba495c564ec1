import { useMemo, useState } from 'react';

import { useEventSwitch } from '@/actions';
import { useAppUtilities } from '@/stores/app-utilities';
import { useProgressInFront } from '@/stores/cart';

import { useHabitTasksCount } from './HabitTasksCount';
import { createPageActions } from './pageActions';
import type { IPageProgress } from './pageProgress';

/**
 * Runs what widgets ask for, and tells them what is under way. A page that calls it once shares both among its widgets.
 * Both records stay the same while nothing in them changes: a new one has all widgets of the page drawn again.
 */
export function useEventSwitchActionsHook() {
  const { state: tasksProgress, actions: tasks } = useHabitTasksCount();
  const [callsUnderWay, setCallsUnderWay] = useState(0);
  const isEndPointCalled = callsUnderWay > 0;
  const { isCartUpdating, itemBeingUpdated, itemsBeingUpdated } = useProgressInFront();
  const state = useMemo(() => {
    const progress: IPageProgress = {
      isCartUpdating,
      updatingItemId: itemBeingUpdated ?? '',
      updatingMultipleItemIds: itemsBeingUpdated,
      isEndPointCalled,
    };
    return { context: { ...progress, tasksProgress } };
  }, [isCartUpdating, itemBeingUpdated, itemsBeingUpdated, isEndPointCalled, tasksProgress]);

  const { onEventSwitch } = useEventSwitch();
  const { actions: utilities } = useAppUtilities();
  const actions = useMemo(() => {
    const countCall = (change: 1 | -1) => setCallsUnderWay((count) => count + change);
    return createPageActions({ onEventSwitch, utilities, countCall, ...tasks });
  }, [onEventSwitch, utilities, tasks]);

  return [state, actions] as const;
}
